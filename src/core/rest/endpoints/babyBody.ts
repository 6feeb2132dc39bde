/** A baby as forms hand it over; an edit gives only what it changes. */
export type BabyChanges = {
  name?: string
  /** A full date and time with its offset, or empty while the birth date is unknown. */
  dob?: string
  icon?: string
  colour?: string
  onboarding?: Record<string, unknown>
  allergens?: string[]
  dietary?: string[]
}

/** The service keeps the colour in a theme and expects that theme with every write. */
export const babyBody = ({ name, dob, icon, colour, onboarding, allergens, dietary }: BabyChanges) => ({
  name,
  dob,
  icon,
  theme: { colour },
  onboarding,
  allergens,
  dietary,
})
