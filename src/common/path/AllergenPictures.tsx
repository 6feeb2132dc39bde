import { ScrollView, StyleSheet } from 'react-native'
import { nameOfAllergen } from '@/model/allergens'
import { pictureOfAllergen, useAllergenSeries } from './allergenSeries'
import { RoundPicture, type RoundPictureProps } from './RoundPicture'

type AllergenPicturesProps = { allergens: readonly string[]; mark: RoundPictureProps['mark'] }

/** The allergens that a sheet speaks of, in a row that scrolls when it is long. */
export function AllergenPictures({ allergens, mark }: AllergenPicturesProps) {
  const { series } = useAllergenSeries()
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {allergens.map((allergen) => (
        <RoundPicture
          key={allergen}
          uri={pictureOfAllergen(series, allergen)}
          mark={mark}
          name={nameOfAllergen(allergen)}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ row: { flexGrow: 1, justifyContent: 'center', gap: 12 } })
