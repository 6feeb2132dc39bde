/*
 * Draws the given foods as rows with a title, an optional second line and a reaction badge.
 * Pressing a row hands the whole card back to the caller, who decides what opens. The memo only
 * saves work while the caller passes the same array and the same handler.
 */
import { memo } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { AllergiesNotKnown, ReactionBadge } from '@/common/babies'
import { translate, useLanguage } from '@/i18n'
import { OTHER_FOOD_ID_CONTENTFUL } from '@/model/foods'
import type { FoodCard } from '@/model/records'
import { aeroTheme, Text, TouchableOpacity } from '@/ui'

const { colors, text } = aeroTheme

interface SearchSuggestionsProps {
  /**
   * The ids must be unique, as they serve as the keys of the rows.
   */
  results: readonly FoodCard[]
  onResultPress: (food: FoodCard) => void
}

/**
 * The first category names the type. Without a name there, the shared other food invites the
 * parent to add their own, and the rest get an empty string.
 */
const secondLine = ({ id, categories: [type] }: FoodCard) =>
  type?.name || (id === OTHER_FOOD_ID_CONTENTFUL ? translate('common.addYourOwn') : '')

/**
 * Kept outside the component: a separator defined during the render would be a new type each time,
 * and React would mount it afresh.
 */
const Line = () => <View style={styles.line} />

/** The found foods as a compact list, for a parent who knows what they are looking for. */
export const SearchSuggestions = memo(function SearchSuggestions({ results, onResultPress }: SearchSuggestionsProps) {
  useLanguage()
  // Handled taps persist so that the first tap on a row opens it while the keyboard is still up,
  // instead of only closing the keyboard.
  return (
    <View style={styles.panel}>
      <View style={styles.band}>
        <Text accessibilityRole="header" tx="common.suggestions" style={styles.heading} />
      </View>
      <AllergiesNotKnown />
      <FlatList
        data={results}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => {
          // An empty string leaves out the second text, so the title stands alone in the row.
          const type = secondLine(item)
          return (
            <TouchableOpacity accessibilityRole="link" onPress={() => onResultPress(item)} style={styles.row}>
              <View style={styles.words}>
                <Text text={item.title} style={styles.title} />
                {type ? <Text text={type} style={styles.type} /> : null}
              </View>
              <View>
                <ReactionBadge food={item} />
              </View>
            </TouchableOpacity>
          )
        }}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  panel: { flex: 1 },
  band: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: colors.backgroundSecondary },
  heading: { ...text.semibold.sm, color: colors.textLighter },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.borderPrimary },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  words: { flex: 1 },
  title: { ...text.regular.base, color: colors.brandPrimary },
  type: { ...text.regular.xs, color: colors.textLighter },
})
