/*
 * Lays out a filter form: the heading with its reset, the scrolling groups, a message after a
 * failure and the button that applies. It keeps no state, so the caller owns the choices and
 * decides what resetting and submitting do.
 */
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { translate } from '@/i18n'
import { ErrorMessage, FiltersHeader, TwButton, tw } from '@/ui'

interface FilterFormProps {
  onReset: () => void
  onSubmit: () => void
  /**
   * The message stands below the scroll view, not in it, so it shows however far the groups are
   * scrolled.
   */
  hasFailed: boolean
  children: ReactNode
}

/** The groups of a filter form between its title and the button that applies them. */
export const FilterForm = ({ onReset, onSubmit, hasFailed, children }: FilterFormProps) => (
  <View style={tw('flex-1 bg-white px-4')}>
    <View style={tw('min-h-11 justify-center mb-2')}>
      <FiltersHeader title={translate('filters.heading')} label={translate('filters.resetAll')} onPress={onReset} />
    </View>
    <ScrollView showsVerticalScrollIndicator={false}>{children}</ScrollView>
    {hasFailed && <ErrorMessage error={translate('error.errorApplyingFilter')} />}
    <View style={tw('pt-2')}>
      <TwButton variant="primary" onPress={onSubmit}>
        {translate('filters.search')}
      </TwButton>
    </View>
  </View>
)
