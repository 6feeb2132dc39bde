import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { askAboutReactions } from '@/common/reactions/open/askAboutReactions'
import { ReactionKeeper } from '@/common/reactions/open/beside'
import { useOpenReactions } from '@/common/reactions/open/useOpenReactions'
import { navigate, Routes } from '@/core/navigation'
import { useGetBabyQuery, useRetryAllergenMutation } from '@/core/rest'
import { selectActiveBabyId, setIsBusy, useAppDispatch, useAppSelector } from '@/core/store'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { ALLERGENS, type OpenReaction, toAllergenId } from '@/model/allergens'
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

/** How far each allergen has been introduced to a baby, and the way back to one that it is allergic to. */
export const AllergensStateList = ({ babyId }: { babyId: string }) => {
  const dispatch = useAppDispatch()
  const isActive = useAppSelector(selectActiveBabyId) === babyId
  const reactions = useOpenReactions(babyId)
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
      {!isActive && <ReactionKeeper ofBaby={babyId} />}
      <CollapsibleProfileItem
        title={translate('babyUpdateScreen.questionsAllergens.title')}
        disabled={!baby || !reactions}
      >
        {baby &&
          reactions &&
          ALLERGENS.map((allergen) => (
            <AllergenRow
              key={allergen.name}
              allergen={allergen}
              baby={baby}
              reactions={reactions}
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
  reactions: readonly OpenReaction[]
  onRetry: () => void
}

const AllergenRow = ({ allergen, baby, reactions, onRetry }: AllergenRowProps) => {
  const id = allergen.name.toLowerCase()
  const open = reactions.filter(({ allergens }) => allergens.includes(id))
  const progress = baby.allergensProgress?.[id]
  const isDeclared = !progress && baby.allergens?.some((name) => toAllergenId(name) === id)
  const status = open.length > 0 ? 'suspected' : isDeclared ? 'reported' : (progress ?? 'not-started')
  const canRetry = isDeclared || (status === 'reported' && baby.retryAllergensAvailable?.includes(id))
  return (
    <View style={styles.row}>
      <Image source={imageRegistry[allergen.imageUrl]} resizeMode="contain" style={styles.picture} />
      <Text tx={allergen.translationKey} style={[tw('font-sofia-medium text-sm text-primary'), styles.name]} />
      <View>
        <StatusBadge status={status} showIcon={false} />
      </View>
      {open.length > 0 ? (
        <Link tx="tastara.allergensScreen.status.decide" onPress={() => askAboutReactions(baby.id, open)} />
      ) : (
        canRetry && <Link tx="common.tryAgain" onPress={onRetry} />
      )}
    </View>
  )
}

const Link = ({ tx, onPress }: { tx: TranslationKey; onPress: () => void }) => (
  <Pressable accessibilityRole="button" hitSlop={12} onPress={onPress} style={styles.retry}>
    <Text tx={tx} style={[tw('font-sofia-medium text-sm text-primary'), styles.link]} />
  </Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  picture: { width: 48, height: 48, borderRadius: 8, backgroundColor: '#F5F5F5' },
  name: { width: 81 },
  retry: { flex: 1 },
  link: { textDecorationLine: 'underline', textAlign: 'right' },
})
