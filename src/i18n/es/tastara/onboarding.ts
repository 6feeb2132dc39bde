export const onboarding = {
  firstSkillCompleted:
    "Great! Because {{babyName}} has already tried some finger foods, you'll be starting in the Introducing Allergens path.",
}
