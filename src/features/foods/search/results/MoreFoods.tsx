import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, Loading, Text } from '@/ui'

/** Behind the last card: the next page on its way, or a way to ask for it again. */
export function MoreFoods({ page, onRetry }: { page?: 'loading' | 'failed'; onRetry: () => void }) {
  useLanguage()
  if (!page) return null
  return (
    <View style={styles.end}>
      {page === 'loading' ? (
        <Loading size="large" />
      ) : (
        <>
          <Text tx="library.errorTitle" />
          <AeroButton variant="tertiary" text={translate('common.reload')} onPress={onRetry} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ end: { alignItems: 'center', paddingVertical: 16 } })
