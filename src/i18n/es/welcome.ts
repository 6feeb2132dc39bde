export const welcome = {
  welcomeBack: 'Welcome back!',
  updatedWebsite: 'We’ve recently updated our website. To continue, you’ll need\nto update your password.',
  welcomeBackV2: 'Welcome Back!',
  resetCodeSent:
    "If we have an account associated with your email, you'll receive a message shortly. If you don’t receive it and think you should have, please contact us, and we’ll make sure everything is set up for you. Thank you for your patience!",
}
