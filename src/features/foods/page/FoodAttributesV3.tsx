import CircleAlert from 'lucide-react-native/icons/circle-alert'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { mayContainAllergen } from '@/model/allergens'
import type { KnownFood } from '@/model/foods'
import { translateAge } from '@/model/records'
import { aeroTheme, Text, useBottomSheetModalRef } from '@/ui'
import { FoodInfoBottomSheet } from './FoodInfoBottomSheet'

const { colors, text } = aeroTheme

const yesOrNo = (isYes: boolean) => translate(isYes ? 'common.yes' : 'common.no')

export const getAllergensString = (allergens?: readonly string[]): string => yesOrNo(mayContainAllergen(allergens))

/** From what age a food may be offered, and what parents ask first about it. */
export function FoodAttributesV3({ age = '', allergens, ironRich }: NonNullable<KnownFood['attributes']>) {
  const infoSheet = useBottomSheetModalRef()
  const language = useLanguage()
  // Search results write "6 months +", pages "6 months": the row shouldn't change when the page arrives.
  const from = age.replace(/ \+$/, '')
  return (
    <View style={styles.rows}>
      {from ? (
        <Row label="common.ageSuggestion" value={language === 'es' ? translateAge(from) : from}>
          <Pressable
            accessibilityRole="button"
            aria-label={translate('spoken.help')}
            hitSlop={13}
            onPress={() => infoSheet.current?.present()}
          >
            <CircleAlert size={18} color={colors.brandPrimary} />
          </Pressable>
        </Row>
      ) : null}
      <Row label="common.commonAllergen" value={getAllergensString(allergens)} />
      <Row label="common.ironRich" value={yesOrNo(ironRich === true)} />
      <FoodInfoBottomSheet sheet={infoSheet} />
    </View>
  )
}

type RowProps = { label: TranslationKey; value: string; children?: ReactNode }

const Row = ({ label, value, children }: RowProps) => (
  <View style={styles.row}>
    <Text tx={label} style={styles.label} />
    <Text text={value} style={styles.value} />
    {children}
  </View>
)

const size = { fontSize: 13, lineHeight: 18 }

const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { ...text.semibold.xs, ...size, color: colors.brandPrimary },
  value: { ...text.regular.xs, ...size, flex: 1, color: colors.textLighter },
})
