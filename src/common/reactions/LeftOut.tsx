import { StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { inOneSentence } from '@/model/allergens'
import { aeroTheme, CustomToast, Text } from '@/ui'

/** More than a parent reads in passing. */
const MANY = 5
const NAMED = 3

type Things = readonly { title: string }[]

/** For a sheet that tells why it has saved nothing. */
export function wordsOfLeftOut(things: Things): string {
  const names = [...new Set(things.map(({ title }) => title))]
  const shown = names.length < MANY ? names : names.slice(0, NAMED)
  const others = names.length - shown.length
  const more = others > 0 ? [translate('common.more', { count: others })] : []
  return translate('common.leftOut', { names: inOneSentence([...shown, ...more]) })
}

const ABOUT = 'left out'

/** Names what was taken out of a choice after a reaction, wherever the parent is by then. */
export function tellLeftOut(things: Things): void {
  if (things.length === 0) return
  CustomToast.show({ type: 'warning', about: ABOUT, message: wordsOfLeftOut(things), visibilityTime: 8000 })
}

/** Once the parent takes it all the same. */
export const hideLeftOut = (): void => CustomToast.hide(ABOUT)

/** The same on a page that holds the choice. */
export function LeftOut({ things }: { things: Things }) {
  useLanguage()
  if (things.length === 0) return null
  return <Text accessibilityRole="alert" aria-live="polite" text={wordsOfLeftOut(things)} style={styles.note} />
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  note: {
    ...text.regular.sm,
    padding: 12,
    borderRadius: 12,
    overflow: 'hidden',
    color: colors.textDarker,
    backgroundColor: colors.warningTertiary,
  },
})
