/**
 * English texts shown when setup is done, with a fixed line break.
 */
export const everythingIsReadyScreen = {
  title: 'You’re all set',
  subtitle: 'We’re ready when \nyou (and your baby) are!',
  cta: "Let's Go",
}
