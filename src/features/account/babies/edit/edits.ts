import { type BabyRecord, readBirthDate } from '@/model/babies'
import type { BabyValues } from '../form/BabyFields'

export type EditedBaby = BabyValues & { dietary: string[] }

/** Only what a parent has touched: all else follows the record, which the other parent may be changing. */
export type BabyEdits = { [Field in keyof EditedBaby]: EditedBaby[Field] | undefined }

export const NO_EDITS: BabyEdits = {
  name: undefined,
  dob: undefined,
  icon: undefined,
  colour: undefined,
  dietary: undefined,
}

export const valuesOf = ({ name, dob, icon, colour, dietary }: BabyRecord): EditedBaby => ({
  name,
  dob: readBirthDate(dob),
  icon,
  colour,
  dietary: dietary ?? [],
})

export const withEdits = (baby: EditedBaby, { name, dob, icon, colour, dietary }: BabyEdits): EditedBaby => ({
  name: name ?? baby.name,
  dob: dob ?? baby.dob,
  icon: icon ?? baby.icon,
  colour: colour ?? baby.colour,
  dietary: dietary ?? baby.dietary,
})
