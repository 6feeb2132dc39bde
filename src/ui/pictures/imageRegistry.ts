import { Confetti } from './Confetti'

/** The pictures that ship with the app. Where there is one for each language, the screen chooses. */
export const imageRegistry = {
  whatsNewOrvanta: require('~assets/whats-new-orvanta.png') as number,
  whatsNewOrvantaEs: require('~assets/whats-new-orvanta-es.png') as number,
  foodIconPlaceholder: require('~assets/food-icon-placeholder.png') as number,
  welcomeHomeNewPage: require('~assets/welcome-screens/welcome-new-screen.png') as number,
  onboardingCreateBaby: require('~assets/onboarding-screens/create-baby.png') as number,
  onboardingNotifications: require('~assets/onboarding-screens/notifications.png') as number,
  onboardingEverythingIsReady: require('~assets/onboarding-screens/everything-is-ready.png') as number,
  confetti: require('~assets/confetti.png') as number,
  completeHat: require('~assets/complete-hat.png') as number,
  /** Not a picture but a component, which plays as soon as it is drawn and fills its parent. */
  confettiAnimation: Confetti,
  professionalQuoteFoodsBg: require('~assets/home/quote-bg.png') as number,
  migrationLove: require('~assets/migration-experience/love.png') as number,
  migrationSad: require('~assets/migration-experience/sad.png') as number,
  migrationTeddybear: require('~assets/migration-experience/teddybear.png') as number,
  allergenEgg: require('~assets/allergens/egg.png') as number,
  allergenPeanut: require('~assets/allergens/peanut.png') as number,
  allergenSesame: require('~assets/allergens/sesame.png') as number,
  allergenSoy: require('~assets/allergens/soy.png') as number,
  allergenFish: require('~assets/allergens/fish.png') as number,
  allergenAlmond: require('~assets/allergens/almond.png') as number,
  allergenCashew: require('~assets/allergens/cashew.png') as number,
  allergenWalnut: require('~assets/allergens/walnut.png') as number,
  allergenPecan: require('~assets/allergens/pecan.png') as number,
  allergenHazelnut: require('~assets/allergens/hazelnut.png') as number,
  allergenDairy: require('~assets/allergens/dairy.png') as number,
  allergenWheat: require('~assets/allergens/wheat.png') as number,
} as const

/** The keys of still pictures. */
export type ImageKey = Exclude<keyof typeof imageRegistry, 'confettiAnimation'>
