/** The experts of the questionnaire's three sections. */
export type DoctorKey = 'drq' | 'perrin' | 'pellam'

/** In which order the sections run: each expert once. */
export type DoctorOrder = readonly DoctorKey[]

export type Concern =
  | 'not_sure_how_to_start'
  | 'preventing_choking'
  | 'introducing_food_allergens'
  | 'nutrition'
  | 'baby_not_eating'
  | 'meal_planning_cooking'
  | 'feeding_schedules'
  | 'picky_eating_guidance'
  | 'minimizing_the_mess'
  | 'moving_from_purees_to_finger_foods'

type YesOrNo = 'yes' | 'no'

/** The questionnaire's answers as the service takes them: one at a time, with the screen that comes next. */
export type OnboardingAnswersUpdate = {
  gender?: 'girl' | 'boy' | 'prefer_not_to_say'
  bornBefore37Weeks?: YesOrNo
  feelReady?: YesOrNo | 'maybe'
  doctorAdvise?: YesOrNo
  startedSolids?: 'not_yet' | 'purees' | 'finger_foods' | 'allergens'
  concerns?: readonly Concern[]
  doctorOrder?: DoctorOrder
  /** As the baby's record holds them, or "none" alone. */
  allergens?: readonly string[]
  eczemaType?: 'no_eczema' | 'not_sure' | 'mild_eczema' | 'severe_eczema'
  milk?: 'breast_milk' | 'formula' | 'combination'
  milkType?: 'breastfeed' | 'bottlefeed' | 'both'
  supplements?: readonly ('no' | 'vitamin_d' | 'iron' | 'multi_vitamin' | 'other')[]
  dietary?: readonly string[]
  doubledBirthWeight?: YesOrNo
  doctorWeightGainConcern?: YesOrNo
  medicalConcerns?: readonly (
    | 'none'
    | 'reflux'
    | 'constipation'
    | 'oral_restriction'
    | 'food_intolerance'
    | 'developmental_delay'
    | 'other_medical_issue'
  )[]
  cpr?: YesOrNo
  currentScreen?: string
}
