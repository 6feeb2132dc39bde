/*
 * Holds the content of the screens that introduce an expert or give advice, in two tables keyed by
 * route. MeetScreen and AdviceScreen look up their entry by the name of the route they are opened
 * under, so a new screen of either kind needs an entry here as well as a route. The tables hold
 * translation keys and pictures, not finished words.
 */
import { type RouteId, Routes } from '@/core/navigation'
import type { TranslationKey } from '@/i18n'

/**
 * Each name stands for a translation group with `title`, `description`, `name`, `titles` and
 * `cta`, as MeetScreen builds those keys from it.
 */
type MeetName = 'meetDrQ' | 'meetPerrin' | 'meetDrPellam'

/** An expert introduces herself before her section begins. */
export interface Meeting {
  /**
   * The name under which the screen's opening is reported.
   */
  screen: string
  texts: MeetName
  picture: number
  /** Width by height. */
  proportions: number
  /** How far the picture reaches up into the text above it, where its top is empty. */
  raisedBy?: number
}

/** A thought between two questions, over a picture of who says it. */
export interface Advice {
  screen: string
  /**
   * Shown in this order, one paragraph for each key. The key is also the React key, so none may
   * appear twice.
   */
  texts: readonly TranslationKey[]
  picture: number
  cta: TranslationKey
}

/**
 * `satisfies` checks the entries against Meeting yet keeps their literal types. Partial allows
 * routes without an entry, so the compiler doesn't point out a forgotten one.
 */
export const meetings = {
  [Routes.onboardingV3MeetDrQ]: {
    screen: 'meet-dr-q',
    texts: 'meetDrQ',
    picture: require('~assets/onboarding-v3/meet-dr-q.png'),
    proportions: 320 / 304,
    raisedBy: 40,
  },
  [Routes.onboardingV3MeetPerrin]: {
    screen: 'meet-perrin',
    texts: 'meetPerrin',
    picture: require('~assets/onboarding-v3/meet-perrin.png'),
    proportions: 320 / 264,
  },
  [Routes.onboardingV3MeetDrPellam]: {
    screen: 'meet-dr-pellam',
    texts: 'meetDrPellam',
    picture: require('~assets/onboarding-v3/meet-pellam.png'),
    proportions: 320 / 264,
  },
} as const satisfies Partial<Record<RouteId, Meeting>>

export const advices = {
  [Routes.onboardingV3MeetLumi]: {
    screen: 'meet-lumi',
    texts: ['tastara.onboardingV3.meetLumi.text'],
    picture: require('~assets/onboarding-v3/lumi.png'),
    cta: 'tastara.onboardingV3.meetLumi.cta',
  },
  [Routes.onboardingV3MeetBrenna]: {
    screen: 'meet-brenna',
    texts: ['tastara.onboardingV3.meetBrenna.text1', 'tastara.onboardingV3.meetBrenna.text2'],
    picture: require('~assets/onboarding-v3/brenna.png'),
    cta: 'tastara.onboardingV3.meetBrenna.cta',
  },
  [Routes.onboardingV3DrQAdvice]: {
    screen: 'dr-q-advice',
    texts: ['tastara.onboardingV3.DrQAdvice.title', 'tastara.onboardingV3.DrQAdvice.description'],
    picture: require('~assets/onboarding-v3/meet-dr-q-2.png'),
    cta: 'tastara.onboardingV3.DrQAdvice.cta',
  },
  [Routes.onboardingV3PerrinAdvice]: {
    screen: 'perrin-advice',
    texts: ['tastara.onboardingV3.perrinAdvice.title', 'tastara.onboardingV3.perrinAdvice.description'],
    picture: require('~assets/onboarding-v3/meet-perrin-2.png'),
    cta: 'tastara.onboardingV3.perrinAdvice.cta',
  },
  [Routes.onboardingV3PellamAdvice]: {
    screen: 'pellam-advice',
    texts: ['tastara.onboardingV3.pellamAdvice.title', 'tastara.onboardingV3.pellamAdvice.description'],
    picture: require('~assets/onboarding-v3/meet-pellam-2.png'),
    cta: 'tastara.onboardingV3.pellamAdvice.cta',
  },
} as const satisfies Partial<Record<RouteId, Advice>>
