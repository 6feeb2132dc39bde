/*
 * Puts one entry of a filter form on the common ground of `OptionBox`: either a caption above
 * choices that the caller supplies, or a single switch. Neither keeps a value of its own.
 */
import type { ReactNode } from 'react'
import { type TranslationKey, translate } from '@/i18n'
import { FieldLabel, Question, Toggle, tw } from '@/ui'
import { OptionBox } from './OptionBox'

interface FilterGroupProps {
  /**
   * A key, not a text; it is translated here, for the caption and for `Question` alike.
   */
  label: TranslationKey
  children: ReactNode
  twStyles?: string
}

export const FilterGroup = ({ label, children, twStyles }: FilterGroupProps) => (
  <OptionBox twStyles={twStyles}>
    <FieldLabel>{translate(label)}</FieldLabel>
    <Question value={translate(label)}>{children}</Question>
  </OptionBox>
)

interface FilterSwitchProps {
  label: TranslationKey
  /**
   * Null or undefined shows as off, so a filter that was never set needs no default from the
   * caller.
   */
  value?: boolean | null
  onChange: (value: boolean) => void
}

export const FilterSwitch = ({ label, value, onChange }: FilterSwitchProps) => (
  <OptionBox>
    <Toggle
      labelTx={label}
      labelPosition="left"
      labelStyle={tw('font-sofia-medium text-lg text-primary')}
      value={value ?? false}
      onValueChange={onChange}
    />
  </OptionBox>
)
