export { BabyFields, type BabyValues } from './BabyFields'
export { birthDateText, MAX_NAME, readBirthDate } from './birthDate'
