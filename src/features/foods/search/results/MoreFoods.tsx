import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { AeroButton, Loading, Text } from '@/ui'
import { loadMore, nextPage } from '../actions'

/** Behind the last card: the next page on its way, or a way to ask for it again. */
export function MoreFoods() {
  const dispatch = useAppDispatch()
  const isLoading = useAppSelector(({ search }) => search.isSearching)
  const hasFailed = useAppSelector(({ search }) => search.errors !== null && nextPage(search) !== undefined)
  useLanguage()
  if (isLoading) {
    return (
      <View style={styles.end}>
        <Loading size="large" />
      </View>
    )
  }
  if (!hasFailed) return null
  return (
    <View style={styles.end}>
      <Text tx="library.errorTitle" />
      <AeroButton variant="tertiary" text={translate('common.reload')} onPress={() => dispatch(loadMore())} />
    </View>
  )
}

const styles = StyleSheet.create({ end: { alignItems: 'center', paddingVertical: 16 } })
