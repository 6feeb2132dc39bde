/*
 * Spanish names of the weekdays, looked up by English day name.
 */
import type { weekDays as english } from '../../en/tastara/weekDays'

/**
 * The capitals suit labels standing alone; inside a Spanish sentence weekdays are written in lower
 * case.
 */
export const weekDays: typeof english = {
  monday: 'Lunes',
  tuesday: 'Martes',
  wednesday: 'Miércoles',
  thursday: 'Jueves',
  friday: 'Viernes',
  saturday: 'Sábado',
  sunday: 'Domingo',
}
