import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import CirclePlus from 'lucide-react-native/icons/circle-plus'
import { type ReactNode, useState } from 'react'
import { Pressable, ScrollView, View } from 'react-native'
import { trackMixpanel } from '@/core/reports'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import {
  ErrorMessage,
  FieldLabel,
  FiltersHeader,
  FlexSelect,
  getColor,
  Picker,
  RadioInline,
  SelectPopup,
  Toggle,
  TwButton,
  tw,
} from '@/ui'
import { OptionBox } from './OptionBox'
import type { FilteredSearch } from './searches'
import { useFilterForm } from './useFilterForm'

/** The groups with too many choices for the form: each has a list of its own. */
const LISTS = {
  food_type: { label: 'filters.foodType', options: 'food_category' },
  ex_allergens: { label: 'filters.excludeAllergens', options: 'allergens' },
} as const

type List = keyof typeof LISTS

const Group = ({ label, children, twStyles }: { label: TranslationKey; children: ReactNode; twStyles?: string }) => (
  <OptionBox twStyles={twStyles}>
    <FieldLabel>{translate(label)}</FieldLabel>
    {children}
  </OptionBox>
)

interface ChoiceProps {
  label: TranslationKey
  value?: boolean | null
  onChange: (value: boolean) => void
}

const Choice = ({ label, value, onChange }: ChoiceProps) => (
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

export function FoodFiltersForm({ search }: { search: FilteredSearch }) {
  const { values, options, hasFailed, change, reset, submit } = useFilterForm(search)
  const [list, setList] = useState<List>()
  useLanguage()

  if (list) {
    const back = () => setList(undefined)
    return (
      <View style={tw('flex-1 bg-white px-4')}>
        <View style={tw('h-11 flex-row items-center mb-2')}>
          <Pressable
            accessibilityRole="button"
            aria-label={translate('spoken.back')}
            onPress={back}
            style={tw('w-11 h-11 -ml-3 items-center justify-center')}
          >
            <ChevronLeft size={24} color={getColor('primary')} />
          </Pressable>
          <View style={tw('flex-1')}>
            <FiltersHeader title={translate(LISTS[list].label)} />
          </View>
        </View>
        <FlexSelect
          options={options[LISTS[list].options]}
          value={values[list]}
          onChange={(chosen) => change({ [list]: chosen })}
          onClose={back}
        />
      </View>
    )
  }

  const renderList = (name: List) => {
    const { label, options: key } = LISTS[name]
    const known = options[key]
    // A type named in the language before keeps its pill, so that it can be taken away.
    const unknown = values[name].filter((value) => !known.some((option) => option.value === value))
    return (
      <OptionBox>
        <View style={tw('flex-row items-center justify-between')}>
          <FieldLabel textTwStyle="shrink mb-0">{translate(label)}</FieldLabel>
          <Pressable
            accessibilityRole="button"
            aria-label={translate('spoken.select', { name: translate(label) })}
            onPress={() => setList(name)}
            style={tw('w-11 h-11 -my-2 -mr-2.5 items-center justify-center')}
          >
            <CirclePlus size={24} color={getColor('primary')} />
          </Pressable>
        </View>
        <SelectPopup
          options={[...known, ...unknown.map((value) => ({ label: value, value }))]}
          value={values[name]}
          onPillPress={(removed) => change({ [name]: values[name].filter((value) => value !== removed) })}
          onOpen={() => setList(name)}
        />
      </OptionBox>
    )
  }

  return (
    <View style={tw('flex-1 bg-white px-4')}>
      <View style={tw('h-11 justify-center mb-2')}>
        <FiltersHeader title={translate('filters.heading')} label={translate('filters.resetAll')} onPress={reset} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Group label="filters.sortBy">
          <RadioInline options={options.sort} value={values.orderKey} onChange={(orderKey) => change({ orderKey })} />
        </Group>
        <Group label="filters.age" twStyles="pr-0">
          <Picker
            options={options.age}
            value={values.age ?? undefined}
            onChange={(age) => {
              change({ age })
              if (age !== 'all') trackMixpanel('Clicked Age - Foods Filters', { Age: age })
            }}
          />
        </Group>
        {renderList('food_type')}
        {renderList('ex_allergens')}
        <Group label="filters.myTrackedFoods">
          <Picker
            options={options.tried}
            value={values.tried ?? undefined}
            onChange={(tried) => change({ tried: tried === 'true' ? 'true' : 'false' })}
          />
        </Group>
        <Choice
          label="filters.ironRich"
          value={values.ironRich}
          onChange={(ironRich) => {
            change({ ironRich })
            trackMixpanel('Clicked Iron Rich - Foods Filters', { Iron_Rich: String(ironRich) })
          }}
        />
        <Choice
          label="filters.poopFriendly"
          value={values.poopFriendly}
          onChange={(poopFriendly) => change({ poopFriendly })}
        />
      </ScrollView>
      {hasFailed && <ErrorMessage error={translate('error.errorApplyingFilter')} />}
      <View style={tw('pt-2')}>
        <TwButton variant="primary" onPress={submit}>
          {translate('filters.search')}
        </TwButton>
      </View>
    </View>
  )
}
