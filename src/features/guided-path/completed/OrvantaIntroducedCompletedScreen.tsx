/*
 * Fills the celebration page with the picture and name of one allergen from the route. If there is
 * a setback, the page shows that text in place of title, description and confetti. The only button
 * resets navigation to the tabs, so there is no way back to this page.
 */
import { StyleSheet } from 'react-native'
import { Routes, resetRoot, useParams } from '@/core/navigation'
import { translate, useLanguage } from '@/i18n'
import { nameOfAllergen } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { AeroButton, aeroTheme, Image } from '@/ui'
import { Celebration } from './Celebration'
import { useSetback } from './useSetback'

/** Celebrates an allergen that the baby has got to know in a series of the older path. */
export function OrvantaIntroducedCompletedScreen() {
  const { allergen, allergenImageUrl } = useParams(Routes.orvantaIntroducedCompleted)
  // The hook takes a list, so the single allergen is wrapped.
  const setback = useSetback([allergen])
  useLanguage()
  return (
    <Celebration
      picture={<Image uri={getImageUrl(allergenImageUrl, '?w=304&h=304')} style={styles.picture} />}
      title={translate('orvanta.introducedCompleted.title', { allergen: nameOfAllergen(allergen) })}
      description={translate('orvanta.introducedCompleted.subtitle')}
      setback={setback}
      actions={
        <AeroButton
          text={translate('orvanta.introducedCompleted.cta')}
          onPress={() => resetRoot({ routes: [{ name: Routes.tabs }] })}
        />
      }
    />
  )
}

/**
 * A radius of 76, half of 152, makes the picture round. The image is requested at 304, twice its
 * size, to stay sharp on dense screens.
 */
const styles = StyleSheet.create({
  picture: { width: 152, height: 152, borderRadius: 76, backgroundColor: aeroTheme.colors.backgroundTertiary },
})
