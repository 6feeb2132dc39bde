/**
 * English texts of the sign-up page. `tos` and `privacyPolicy` read on as one sentence, so the
 * space that ends `tos` must stay.
 */
export const createAccountScreen = {
  title: "Let's Get Started",
  subtitle: 'Sign up to learn how to introduce your baby’s foods. It’s quick and free, and your details stay private.',
  firstName: { label: 'What is your first name?' },
  cta: 'Next',
  tos: 'By signing up, you agree to Morsella’s <tos>Terms of Use</tos> and ',
  privacyPolicy:
    '<policy>Privacy Policy</policy>. By providing your email, you consent to receive communications and emails with information and offers from Morsella. You can opt-out anytime.',
}
