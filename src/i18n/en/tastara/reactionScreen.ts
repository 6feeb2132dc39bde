/**
 * Holds one emergency sentence cut into differently styled pieces, which read correctly only in
 * the order written here.
 */
export const reactionScreen = {
  description1Start: 'If baby is showing a severe symptom or multiple symptoms of an',
  allergicReaction: 'allergic reaction ',
  description1Middle: 'right now, call ',
  description1Bold: 'emergency services immediately ',
  description1End: 'and request an ambulance with ',
  description1EndRed: 'epinephrine.',
}
