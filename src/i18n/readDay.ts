import { parseISO } from 'date-fns/parseISO'

/** The form in which the app writes a birth date: the local time with its offset from UTC. */
const LOCAL_TIME = /^(\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d)(Z|[+-]\d\d:\d\d)$/

/** A day as it was written down: a family that has travelled since celebrates the same birthday. */
export const readDay = (text: string): Date => parseISO(text.replace(LOCAL_TIME, '$1'))
