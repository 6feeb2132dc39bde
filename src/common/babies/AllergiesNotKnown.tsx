import { StyleSheet, View } from 'react-native'
import { type Known, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

/**
 * Stands above a food or a list whose marks can't be trusted, because the baby's allergies couldn't be loaded. While
 * they are still on their way it draws nothing.
 */
export function AllergiesNotKnown({ allergies }: { allergies: Known<unknown> }) {
  const { currentData: baby } = useGetBabyQuery(useAppSelector(selectActiveBabyId))
  useLanguage()
  if (allergies.state !== 'failed') return null
  const name = baby?.name || translate('common.emptyBabyName')
  return (
    <View accessibilityRole="alert" style={styles.strip}>
      <Text text={translate('common.allergiesNotKnown', { name })} style={styles.text} />
      <Text
        accessibilityRole="button"
        text={translate('common.askAgain')}
        onPress={allergies.retry}
        style={styles.retry}
      />
    </View>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    backgroundColor: colors.warningTertiary,
  },
  text: { ...text.regular.sm, flex: 1, paddingVertical: 12, color: colors.textDarker },
  retry: { ...text.semibold.sm, paddingVertical: 12, paddingHorizontal: 16, color: colors.brandPrimary },
})
