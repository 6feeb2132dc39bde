/*
 * Holds the order of the questionnaire's screens and works out where it goes. The opening part
 * comes first, then one section for each doctor, in an order that the parent's concerns decide,
 * and then the summary. Resuming is built on the same step from screen to screen, so a change in
 * the lists affects both.
 */
import { type RouteId, Routes } from '@/core/navigation/routes'
import type { Concern, DoctorKey, DoctorOrder } from '@/model/babies'

/**
 * Also serves to look up the section of a route, so it has to name every doctor.
 */
const usualOrder: DoctorOrder = ['drq', 'perrin', 'pellam']

/** Before the experts' sections. */
const start = [
  Routes.onboardingV3ProfileGender,
  Routes.onboardingV3ProfileName,
  Routes.onboardingV3ProfileBirthDate,
  Routes.onboardingV3BornBefore37Weeks,
  Routes.onboardingV3Disclaimer,
  Routes.onboardingV3FeelReady,
  Routes.onboardingV3Emotions,
  Routes.onboardingV3MeetLumiAndBrenna,
  Routes.onboardingV3MeetLumi,
  Routes.onboardingV3MeetBrenna,
  Routes.onboardingV3DoctorAdvice,
  Routes.onboardingV3StartedSolids,
  Routes.onboardingV3Concerns,
]

/**
 * The order within a section is the order in which its screens are shown.
 */
const sections: Record<DoctorKey, readonly RouteId[]> = {
  drq: [
    Routes.onboardingV3MeetDrQ,
    Routes.onboardingV3Allergens,
    Routes.onboardingV3Eczema,
    Routes.onboardingV3DrQAdvice,
  ],
  perrin: [
    Routes.onboardingV3MeetPerrin,
    Routes.onboardingV3Milk,
    Routes.onboardingV3MilkType,
    Routes.onboardingV3Supplements,
    Routes.onboardingV3PerrinAdvice,
    Routes.onboardingV3DietaryRestrictions,
  ],
  pellam: [
    Routes.onboardingV3MeetDrPellam,
    Routes.onboardingV3DoubledBirthWeight,
    Routes.onboardingV3DoctorWeightGainConcern,
    Routes.onboardingV3MedicalConcerns,
    Routes.onboardingV3Cpr,
    Routes.onboardingV3PellamAdvice,
  ],
}

/** These ask nothing, so nobody is brought back to them. */
const withoutQuestion: ReadonlySet<string> = new Set([
  Routes.onboardingV3Disclaimer,
  Routes.onboardingV3Emotions,
  Routes.onboardingV3MeetLumiAndBrenna,
  Routes.onboardingV3MeetLumi,
  Routes.onboardingV3MeetBrenna,
  Routes.onboardingV3MeetDrQ,
  Routes.onboardingV3DrQAdvice,
  Routes.onboardingV3MeetPerrin,
  Routes.onboardingV3PerrinAdvice,
  Routes.onboardingV3MeetDrPellam,
  Routes.onboardingV3PellamAdvice,
])

/**
 * Without a doctor it gives undefined, which getNextScreen turns into the summary.
 */
export const getFirstScreenForDoctor = (doctor?: DoctorKey): RouteId | undefined => doctor && sections[doctor]?.[0]

/** Where the questionnaire goes on; the summary ends it, also for a route that doesn't belong to it. */
export function getNextScreen(route: string, order?: DoctorOrder | null): RouteId {
  const doctors = order ?? usualOrder
  const isHere = (part: readonly string[]) => part.includes(route)
  const doctor = usualOrder.find((key) => isHere(sections[key]))
  const part: readonly string[] = doctor ? sections[doctor] : start
  // Without this an unknown route would have the index -1, and the next screen would be the very
  // first one.
  if (!isHere(part)) return Routes.onboardingV3Summary
  const next = part[part.indexOf(route) + 1] as RouteId | undefined
  // From the opening part it is the first doctor, otherwise the one after the current. With
  // pellam, drq, perrin, the end of drq's section (index 1) leads to perrin at index 2; after
  // perrin index 3 is empty, and the summary follows.
  const following = doctors[doctor ? doctors.indexOf(doctor) + 1 : 0]
  return next ?? getFirstScreenForDoctor(following) ?? Routes.onboardingV3Summary
}

/** The question at which an interrupted questionnaire goes on; none when it was never begun. */
export function getResumeScreen(savedRoute?: string, order?: DoctorOrder | null): RouteId | undefined {
  if (!savedRoute) return undefined
  let route = savedRoute
  // This ends because each step moves on towards a question or the summary, which isn't in the
  // set.
  while (withoutQuestion.has(route)) route = getNextScreen(route, order)
  return route as RouteId
}

/** What worries the parent most is talked about first. */
export function getDoctorOrderFromConcerns(concerns: readonly Concern[]): DoctorOrder {
  const has = (concern: Concern) => concerns.includes(concern)
  const isAboutFood = has('nutrition') || has('meal_planning_cooking')
  // Has to come before the check for food: nutrition together with choking and allergens still
  // begins with pellam.
  if (has('preventing_choking') && has('introducing_food_allergens')) return ['pellam', 'drq', 'perrin']
  if (concerns.length > 0 && !has('introducing_food_allergens') && !isAboutFood) return ['pellam', 'perrin', 'drq']
  return isAboutFood ? ['perrin', 'drq', 'pellam'] : usualOrder
}
