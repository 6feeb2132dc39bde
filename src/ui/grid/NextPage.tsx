import { StyleSheet, View } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { AeroButton } from '../buttons/AeroButton'
import { Loading } from '../loading/Loading'
import { Text } from '../text/Text'

/** Behind the last card: the next page on its way, or a way to ask for it again. */
export function NextPage({ page, onRetry }: { page?: 'loading' | 'failed'; onRetry: () => void }) {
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
