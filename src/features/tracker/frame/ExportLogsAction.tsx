/*
 * A button that fetches the active baby's logs as text and hands them to the platform to be saved
 * as a CSV file. One press runs the whole path: request and save inside whileBusy, then a toast or
 * an alert. A press does nothing while no baby is active.
 */
import Download from 'lucide-react-native/icons/download'
import { Pressable, StyleSheet } from 'react-native'
import { exportApi, useGetBabyQuery } from '@/core/rest'
import { selectActiveBabyId, store, useAppSelector } from '@/core/store'
import { whileBusy } from '@/core/store/whileBusy'
import { translate, useLanguage } from '@/i18n'
import { alert, saveFile } from '@/platform'
import { aeroTheme, CustomToast } from '@/ui'

/** A baby's name is part of the file's. */
const fileName = (baby: string) => `${baby.replace(/[/\\\p{Cc}]/gu, '-')}-logs-${new Date().toISOString()}.csv`

/** Takes everything logged along as a table. */
export function ExportLogsAction({ isFilled = false }) {
  const babyId = useAppSelector(selectActiveBabyId)
  const { currentData: baby } = useGetBabyQuery(babyId)
  useLanguage()

  const exportLogs = async () => {
    if (!babyId) return
    try {
      const isStored = await whileBusy(async () => {
        // With track: false the store keeps no entry for this request, as its result is used just
        // once, here. unwrap turns a failed request into a throw, which the catch below relies on.
        const logs = await store.dispatch(exportApi.endpoints.exportLogs.initiate(babyId, { track: false })).unwrap()
        // || also covers an empty name, so the fallback applies there too. A baby called "A/B"
        // gets a file that starts with "A-B-logs-".
        return saveFile(fileName(baby?.name || translate('common.emptyBabyName')), logs, 'text/csv')
      })
      // A falsy result without a throw means that nothing was stored, so neither the toast nor the
      // alert appears.
      if (isStored) CustomToast.show({ type: 'success', text1: 'Data exported successfully' })
    } catch {
      alert({ title: 'Error', message: 'An error occurred while exporting data.' })
    }
  }

  return (
    <Pressable
      accessibilityRole="button"
      aria-label={translate('spoken.export')}
      onPress={exportLogs}
      style={({ pressed }) => [styles.button, isFilled ? styles.filled : styles.atEdge, pressed && styles.pressed]}
    >
      <Download size={24} color={isFilled ? '#FFFFFF' : aeroTheme.colors.brandPrimary} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  atEdge: { marginRight: -10 },
  filled: { borderRadius: 12, backgroundColor: aeroTheme.colors.brandPrimary },
  pressed: { opacity: 0.6 },
})
