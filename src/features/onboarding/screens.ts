import type { ComponentType } from 'react'
import { lazyScreen, type RouteId, Routes } from '@/core/navigation'
import { PlainScreen } from '@/core/navigation/PlainScreen'

type Screen = { name: RouteId; component: ComponentType<object> }

const toCome = (...names: RouteId[]): Screen[] => names.map((name) => ({ name, component: PlainScreen }))

/** The first-run questionnaire with the readiness quiz, in the order of the sign-in stack. */
export const questionnaire: readonly Screen[] = [
  {
    name: Routes.onboardingV3ProfileGender,
    component: lazyScreen(() => import('./FirstBabyScreen').then(({ FirstBabyScreen }) => FirstBabyScreen)),
  },
  ...toCome(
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
    Routes.onboardingV3HeadControlQuestion,
    Routes.onboardingV3HeadControlDetails,
    Routes.onboardingV3SittingAbilityQuestion,
    Routes.onboardingV3SittingAbilityDetails,
    Routes.onboardingV3ReachingGrabbingQuestion,
    Routes.onboardingV3ReachingGrabbingDetails,
    Routes.onboardingV3InterestInFoodQuestion,
    Routes.onboardingV3InterestInFoodDetails,
    Routes.onboardingV3ReadinessQuizLoading,
    Routes.onboardingV3SuccessQuiz,
    Routes.onboardingV3QuizNotReady,
    Routes.onboardingV3Concerns,
    Routes.onboardingV3MeetDrQ,
    Routes.onboardingV3Allergens,
    Routes.onboardingV3Eczema,
    Routes.onboardingV3DrQAdvice,
    Routes.onboardingV3MeetPerrin,
    Routes.onboardingV3Milk,
    Routes.onboardingV3MilkType,
    Routes.onboardingV3Supplements,
    Routes.onboardingV3PerrinAdvice,
    Routes.onboardingV3DietaryRestrictions,
    Routes.onboardingV3MeetDrPellam,
    Routes.onboardingV3DoubledBirthWeight,
    Routes.onboardingV3DoctorWeightGainConcern,
    Routes.onboardingV3MedicalConcerns,
    Routes.onboardingV3Cpr,
    Routes.onboardingV3PellamAdvice,
    Routes.onboardingV3Summary,
  ),
]
