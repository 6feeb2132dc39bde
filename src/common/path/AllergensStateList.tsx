import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { navigate, Routes } from '@/core/navigation'
import { useGetBabyQuery, useRetryAllergenMutation } from '@/core/rest'
import { selectActiveBabyId, setIsBusy, useAppDispatch, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { ALLERGENS } from '@/model/allergens'
import type { BabyRecord } from '@/model/babies'
import {
  CollapsibleProfileItem,
  ErrorHandler,
  Image,
  imageRegistry,
  StatusBadge,
  Text,
  tw,
  useBottomSheetModalRef,
} from '@/ui'
import { TryAgainAllergenDisclaimer } from './TryAgainAllergenDisclaimer'

/** Long enough to see that something has happened. */
const AFTER_RETRY = 1000

/** How far each allergen has been introduced to the active baby, and the way back to one that it has reacted to. */
export const AllergensStateList = () => {
  const dispatch = useAppDispatch()
  const babyId = useAppSelector(selectActiveBabyId)
  const { currentData: baby } = useGetBabyQuery(babyId, { refetchOnMountOrArgChange: true })
  const [retryAllergen, { isLoading: isRetrying }] = useRetryAllergenMutation()
  const [selected, setSelected] = useState('')
  const sheet = useBottomSheetModalRef()
  useLanguage()

  const retry = async (allergen: string) => {
    dispatch(setIsBusy(true))
    sheet.current?.dismiss()
    try {
      await retryAllergen({ babyId, allergen: allergen.toLowerCase() }).unwrap()
    } catch (error) {
      ErrorHandler({ text1: translate('error.HavingTroubleRetrievingAllergens'), error })
    }
    setTimeout(() => {
      dispatch(setIsBusy(false))
      navigate(Routes.tabs, { screen: Routes.home })
    }, AFTER_RETRY)
  }

  return (
    <>
      <CollapsibleProfileItem title={translate('babyUpdateScreen.questionsAllergens.title')} disabled={!baby}>
        {baby &&
          ALLERGENS.map((allergen) => (
            <AllergenRow
              key={allergen.name}
              allergen={allergen}
              baby={baby}
              onRetry={() => {
                setSelected(allergen.name)
                sheet.current?.present()
              }}
            />
          ))}
      </CollapsibleProfileItem>
      <TryAgainAllergenDisclaimer ref={sheet} allergen={selected} onRetry={retry} disabled={isRetrying} />
    </>
  )
}

interface AllergenRowProps {
  allergen: (typeof ALLERGENS)[number]
  baby: BabyRecord
  onRetry: () => void
}

const AllergenRow = ({ allergen, baby, onRetry }: AllergenRowProps) => {
  const id = allergen.name.toLowerCase()
  const status = baby.allergensProgress?.[id] ?? 'not-started'
  const canRetry = status === 'reported' && baby.retryAllergensAvailable?.includes(id)
  return (
    <View style={styles.row}>
      <Image source={imageRegistry[allergen.imageUrl]} resizeMode="contain" style={styles.picture} />
      <Text tx={allergen.translationKey} style={[tw('font-sofia-medium text-sm text-primary'), styles.name]} />
      <View>
        <StatusBadge status={status} showIcon={false} />
      </View>
      {canRetry && (
        <Pressable accessibilityRole="button" hitSlop={12} onPress={onRetry} style={styles.retry}>
          <Text tx="common.tryAgain" style={[tw('font-sofia-medium text-sm text-primary'), styles.link]} />
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  picture: { width: 48, height: 48, borderRadius: 8, backgroundColor: '#F5F5F5' },
  name: { width: 81 },
  retry: { flex: 1 },
  link: { textDecorationLine: 'underline', textAlign: 'right' },
})
