export const welcomeScreen = {
  slide_1: {
    title: 'Welcome to Morsella',
    subtitle: 'Helping you navigate first bites and beyond.\nDeveloped by licensed experts.\nMade easy for parents.',
  },
  ctaNext: 'Next',
}
