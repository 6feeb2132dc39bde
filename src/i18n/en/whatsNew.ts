/**
 * Holds the announcement text for a new feature, keyed by feature.
 */
export const whatsNew = {
  orvanta:
    'Meet Orvanta, a guided path that takes your baby from the first bite through the common allergens, one meal at a time.',
}
