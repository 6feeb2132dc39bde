/*
 * Lays out a recipe from top to bottom: title and picture, short facts, ingredients, directions
 * and pairings. The last two stand on grey bands, while the ingredients are plain and closed off
 * by a divider. A fact with both label and value gets a colon and a space that doesn't break
 * between them.
 */
import { StyleSheet, View } from 'react-native'
import { handleDeeplinkClick } from '@/common/followLink'
import { types } from '@/content'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import type { FoodRecipe } from '@/model/records'
import { getColor, Icon, Text, tw } from '@/ui'
import { renderHtmlString } from '../html/renderHtmlString'
import { withoutMarkers } from '../html/withoutMarkers'
import { FoodDetailContent } from '../warning/FoodDetailPage'
import { NothingYet } from './NothingYet'
import { factsOf } from './recipeFacts'

/** The simple recipe that editors wrote for a food. */
export function FoodDetailsRecipeContent({ recipe }: { recipe: FoodRecipe }) {
  const { title, image, ingredients, directions, flavorPairings } = recipe
  useLanguage()
  // A picture or pairings alone don't make a recipe: one of these three has to be there.
  if (!title && !ingredients && !directions) return <NothingYet />
  return (
    <View style={styles.wide}>
      <FoodDetailContent heading={title} images={[image]}>
        <View style={styles.facts}>
          {factsOf(recipe).map(({ label, value }) => (
            <Text key={`${label}${value}`} style={tw('font-sofia text-gray-300')}>
              {label}
              {label && value ? ':\u00A0' : ''}
              {value && <Text text={value} style={tw('font-sofia-bold text-black')} />}
            </Text>
          ))}
        </View>
        {ingredients && (
          <>
            <Part title="common.ingredients" html={ingredients} />
            <Divider />
          </>
        )}
        {directions !== '' && <Part title="common.directions" html={directions} isBand />}
        {flavorPairings !== '' && <Part title="common.flavorPairings" html={flavorPairings} isBand />}
      </FoodDetailContent>
    </View>
  )
}

/**
 * The heading goes through the same renderer as the text, marked as a heading by its type. Only
 * the text can hold markers, so only there are they taken out.
 */
const Part = ({ title, html, isBand = false }: { title: TranslationKey; html: string; isBand?: boolean }) => (
  <View style={isBand ? styles.band : styles.part}>
    {renderHtmlString({ htmlString: translate(title), type: types.HEADING })}
    {renderHtmlString({
      htmlString: withoutMarkers(html),
      onLinkPress: (_, href) => handleDeeplinkClick(href),
    })}
  </View>
)

/**
 * Pure decoration, hidden from screen readers. The lines share what the icon and two gaps leave:
 * of 328 points, 24 and 24 go off and each line gets 140.
 */
const Divider = () => (
  <View aria-hidden style={styles.divider}>
    <View style={styles.line} />
    <Icon icon="beetSeparator" size={24} color={getColor('accent')} />
    <View style={styles.line} />
  </View>
)

/**
 * A band takes 16 points back on either side and adds them again as padding, so its colour runs
 * wider while its text stays in line with the plain part.
 */
const styles = StyleSheet.create({
  // Picture and bands reach the edges of the page, the texts keep in line with the others.
  wide: { marginHorizontal: -16 },
  facts: { gap: 4, paddingTop: 8 },
  part: { gap: 8, paddingTop: 24 },
  band: { gap: 8, marginTop: 16, marginHorizontal: -16, padding: 16, backgroundColor: getColor('gray-100') },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 16 },
  line: { flex: 1, height: 1, backgroundColor: getColor('gray-200') },
})
