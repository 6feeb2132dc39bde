/*
 * Puts short English recipe facts into Spanish. Ages and times swap the first match of a plural
 * word, so "1 hour" stays; levels and meals are looked up, falling back to the given text.
 */
import { translateMaybe } from '@/i18n'

/** The content store keeps these texts in English only. */
export const translateAge = (age: string): string => age.replace('months', 'meses').replace('years', 'años')

export const translateCookTime = (time: string): string => time.replace('minutes', 'minutos').replace('hours', 'horas')

export const translateSkillLevel = (level: string): string =>
  translateMaybe(`filters.options.skillLevel.${level.toLowerCase()}`) || level

export const translateMeal = (meal: string): string =>
  translateMaybe(`filters.options.meals.${meal.toLowerCase()}`) || meal
