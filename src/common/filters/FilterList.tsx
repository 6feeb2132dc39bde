/*
 * Shows a filter with many choices in two places: as pills within the form, and as a full page
 * where the choices are made. Both take the same label, options, value and `onChange`, and neither
 * stores the selection, so the caller's `value` keeps them in step. The form sends the parent to
 * the page through `onOpen`, and the page comes back through `onClose`.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import CirclePlus from 'lucide-react-native/icons/circle-plus'
import { Pressable, View } from 'react-native'
import { dataOf, type Known } from '@/core/rest'
import { type TranslationKey, translate } from '@/i18n'
import { FieldLabel, FiltersHeader, FlexSelect, getColor, Loading, LoadingFailed, SelectPopup, tw } from '@/ui'
import { OptionBox } from './OptionBox'

type Option = { label: string; value: string }

interface FilterListProps {
  label: TranslationKey
  /**
   * May still be loading or have failed. The form shows its pills regardless, while the page has a
   * view for each state.
   */
  options: Known<readonly Option[]>
  /**
   * The caller's list is never changed in place: the select components get copies, and `onChange`
   * receives the whole new selection, not the difference.
   */
  value: readonly string[]
  onChange: (chosen: string[]) => void
  /** Leads to the page with all choices. */
  onOpen: () => void
}

/** A group with too many choices for the form: what is chosen shows as pills, all the rest on a page of its own. */
export function FilterList({ label, options, value, onChange, onOpen }: FilterListProps) {
  // Without an answer nothing is on offer, so each chosen value counts as unknown below and its
  // pill is labelled with the bare value until the options arrive.
  const offered = dataOf(options) ?? []
  // A choice that isn't on offer keeps its pill, so that it can be taken away.
  const unknown = value.filter((chosen) => !offered.some((option) => option.value === chosen))
  // With a and b on offer and b and x chosen, the popup gets a, b and x as options. Pressing the
  // pill of x then calls `onChange` with b alone.
  return (
    <OptionBox>
      <View style={tw('flex-row items-center justify-between')}>
        <FieldLabel textTwStyle="shrink mb-0">{translate(label)}</FieldLabel>
        <Pressable
          accessibilityRole="button"
          aria-label={translate('spoken.select', { name: translate(label) })}
          onPress={onOpen}
          style={({ pressed }) => [
            tw('w-11 h-11 -my-2 -mr-2 items-center justify-center'),
            pressed && tw('opacity-80'),
          ]}
        >
          <CirclePlus size={24} color={getColor('primary')} />
        </Pressable>
      </View>
      <SelectPopup
        options={[...offered, ...unknown.map((chosen) => ({ label: chosen, value: chosen }))]}
        value={[...value]}
        onPillPress={(removed) => onChange(value.filter((chosen) => chosen !== removed))}
      />
    </OptionBox>
  )
}

type FilterListPageProps = Omit<FilterListProps, 'onOpen'> & { onClose: () => void }

/**
 * The selection can be changed here only once the options are known. The way back stands outside
 * the three states, so the parent can leave while the options load or after they failed.
 */
export const FilterListPage = ({ label, options, value, onChange, onClose }: FilterListPageProps) => (
  <View style={tw('flex-1 bg-white px-4')}>
    <View style={tw('min-h-11 flex-row items-center mb-2')}>
      <Pressable
        accessibilityRole="button"
        aria-label={translate('spoken.back')}
        onPress={onClose}
        style={tw('w-11 h-11 -ml-3 items-center justify-center')}
      >
        <ChevronLeft size={24} color={getColor('primary')} />
      </Pressable>
      <View style={tw('flex-1')}>
        <FiltersHeader title={translate(label)} />
      </View>
    </View>
    {options.state === 'known' && (
      <FlexSelect options={[...options.data]} value={[...value]} onChange={onChange} onClose={onClose} />
    )}
    {options.state === 'failed' && <LoadingFailed onRetry={options.retry} />}
    {options.state === 'loading' && (
      <View style={tw('py-8')}>
        <Loading size="large" />
      </View>
    )}
  </View>
)
