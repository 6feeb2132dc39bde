import { StyleSheet, View } from 'react-native'
import { nameOfAllergen } from '@/model/allergens'
import { SightRow } from '@/ui'
import { pictureOfAllergen, useAllergenSeries } from './allergenSeries'
import { RoundPicture, type RoundPictureProps } from './RoundPicture'

type AllergenPicturesProps = { allergens: readonly string[]; mark: RoundPictureProps['mark']; gap?: number }

/** The allergens that a sheet speaks of, in a row that scrolls when it is long. */
export function AllergenPictures({ allergens, mark, gap = 12 }: AllergenPicturesProps) {
  const { series } = useAllergenSeries()
  return (
    <SightRow style={styles.frame} contentContainerStyle={styles.all}>
      <View style={[styles.row, { gap }]}>
        {allergens.map((allergen) => (
          <RoundPicture
            key={allergen}
            uri={pictureOfAllergen(series, allergen)}
            mark={mark}
            name={nameOfAllergen(allergen)}
          />
        ))}
      </View>
    </SightRow>
  )
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch' },
  all: { flexGrow: 1 },
  // Unlike what is centred, what has free margins begins in sight when it is too long.
  row: { flexDirection: 'row', marginHorizontal: 'auto' },
})
