/*
 * Lists the foods of each skill under its title, two to a row, narrowed by the search words, and
 * lets the parent remove them. The state called chosen drives both removal sheets: it holds the
 * food in question and the skill it belongs to, and the kind of food decides which sheet gets it.
 * The removals run through useRemoval, which supplies the busy id and the failure that cards and
 * sheets show. Reporting a reaction moves what is needed from chosen into a state of its own,
 * which opens the third sheet.
 */
import Plus from 'lucide-react-native/icons/plus'
import { useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useReactionMarks } from '@/common/babies'
import { openFood, RemovalSheet, ReportAllergenBottomSheet, removeItem } from '@/common/path'
import { openAddFoods } from '@/common/skill-choice'
import { useSilenced } from '@/common/useSilenced'
import { type CurrentSkills, type SkillFood, useGetProgressQuery } from '@/core/rest'
import { type TranslationKey, translate, useLanguage } from '@/i18n'
import { isFoodAllergen } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { AeroFoodCard, aeroTheme, CustomToast, Rows, Text, useSheetOf } from '@/ui'
import { useFrameWidth } from '@/ui/hooks/useFrameWidth'
import { type FoodsRow, rowsOfFoods } from '../foodRows'
import { DeleteAllergenFoodBottomSheet } from './DeleteAllergenFoodBottomSheet'
import { matching } from './matching'
import { stopIntroducing } from './removals'
import { useRemoval } from './useRemoval'

export interface ContentProps {
  babyId: string
  skills: readonly CurrentSkills['activeSkills'][number][]
  /** What the titles are searched for. */
  words: string
}

type Skill = ContentProps['skills'][number]
/**
 * The skill goes along with the food, because a removal has to say which skill it is from.
 */
type Chosen = { food: SkillFood; skillId: string }
/**
 * Titles and pairs of foods share one flat list, and kind tells them apart when a row is drawn.
 */
type Row = { id: string; kind: 'skill'; skill: Skill } | FoodsRow<Chosen>

const pictureOf = ({ image }: SkillFood, size: string) => getImageUrl(image, size)

/** The foods of each skill. */
export function FoodsContent({ babyId, skills, words }: ContentProps) {
  const triedIds = useGetProgressQuery({ babyId }).currentData?.triedFoodIds
  // The 56 are the padding of 20 on both sides and the gap of 16 between two cards. A frame of 390
  // gives cards of 167.
  const width = (useFrameWidth() - 56) / 2
  const { markOfFood } = useReactionMarks()
  const [chosen, setChosen] = useState<Chosen>()
  // Sends the chosen food to exactly one of the two removal sheets. The other gets undefined.
  const isAllergen = chosen !== undefined && isFoodAllergen(chosen.food)
  // The refusal is worded for the kind of food that is chosen at the time of rendering.
  const { removing, failure, remove, forget } = useRemoval({
    babyId,
    refusal: translate(`${texts}.toastMessages.${isAllergen ? 'errorDiscardingAllergenFood' : 'errorRemovingFood'}`),
    isAsked: chosen !== undefined,
  })
  // Kept apart from chosen, since the removal sheet closes by clearing that while the report still
  // needs the allergens and the picture.
  const [reaction, setReaction] = useState<{ allergens: string[]; picture: string }>()
  // Each kind of food has its own setting: silencing the question for ordinary foods leaves the
  // one for allergens in place.
  const [isFoodSilenced, silenceFoods] = useSilenced('removeFood')
  const [isAllergenSilenced, silenceAllergens] = useSilenced('removeAllergen')
  useLanguage()
  // Clearing chosen closes whichever removal sheet is open, as both take their food from it.
  const close = () => {
    setChosen(undefined)
    forget()
  }

  // Closes only after success. A refusal leaves the food chosen, so an open sheet stays and can
  // show the failure.
  const removeFood = async ({ food, skillId }: Chosen) => {
    if (await remove(food.id, () => removeItem({ babyId, skillId }, 'food', food))) close()
  }
  const askOrRemove = (wanted: Chosen) => {
    const isSilenced = isFoodAllergen(wanted.food) ? isAllergenSilenced : isFoodSilenced
    if (isSilenced) void removeFood(wanted)
    else setChosen(wanted)
  }
  const stopAllergen = async (isSilenced: boolean) => {
    if (!chosen) return
    // The wish not to be asked again is saved without waiting, and it holds even if the removal
    // then fails.
    if (isSilenced) void silenceAllergens()
    const { food, skillId } = chosen
    // All the skills are handed over, not just the one of this food. On a refusal the sheet stays
    // open and no success is announced.
    if (!(await remove(food.id, () => stopIntroducing({ babyId, skillId }, food, skills)))) return
    close()
    tell('tastara.homeScreen.deleteAllergenFoodFromMyFoodsBottomSheet.successMessage')
  }

  // Built anew only for other skills or words, so opening a sheet or removing a food doesn't
  // regroup the list.
  const rows = useMemo(
    () =>
      skills.flatMap((skill): Row[] => {
        // Searching comes before pairing, so the matches close up without holes. A skill s with
        // three matches gives the rows 's', 's 0' and 's 2', and one without a match loses its
        // title as well.
        const foods = matching(skill.foods, words).map((food) => ({ food, skillId: skill.skillId }))
        return foods.length > 0
          ? [{ id: skill.skillId, kind: 'skill', skill }, ...rowsOfFoods(skill.skillId, foods)]
          : []
      }),
    [skills, words],
  )
  const renderRow = (row: Row) =>
    row.kind === 'skill' ? (
      <SkillTitle skill={row.skill} />
    ) : (
      <View style={styles.foods}>
        {row.foods.map((item) => (
          <AeroFoodCard
            key={item.food.id}
            src={pictureOf(item.food, '?w=480&h=320')}
            width={width}
            title={item.food.title}
            foodType={item.food.foodType?.[0] ?? translate(`${texts}.foodTypeDefault`)}
            isTried={triedIds?.includes(item.food.id)}
            isAllergen={isFoodAllergen(item.food)}
            reaction={markOfFood(item.food)}
            isDeleting={removing === item.food.id}
            onDeletePress={() => askOrRemove(item)}
            onPress={() => openFood(item.food)}
          />
        ))}
      </View>
    )

  // The sheets stay mounted and open by what they are given: the first two by chosen, the last by
  // reaction. The text for an empty list also appears when a search finds nothing.
  return (
    <>
      {rows.length > 0 ? (
        <Rows rows={rows} renderRow={renderRow} contentContainerStyle={styles.content} />
      ) : (
        <Text tx="tastara.homeScreen.emptyFoodsTabText" style={styles.empty} />
      )}
      <DeleteFoodSheet
        food={isAllergen ? undefined : chosen?.food}
        isBusy={removing !== undefined}
        failure={failure}
        onAnswer={(isSilenced) => {
          // Saves the setting first and doesn't wait for it. The removal goes ahead either way.
          if (isSilenced) void silenceFoods()
          if (chosen) void removeFood(chosen)
        }}
        onDismiss={close}
      />
      <DeleteAllergenFoodBottomSheet
        food={isAllergen ? chosen?.food : undefined}
        loading={removing !== undefined}
        failure={failure}
        onDiscard={stopAllergen}
        onReportAllergen={(allergens) => {
          // Takes the picture along in the small size of the sheets, not in that of the cards.
          setReaction(chosen && { allergens, picture: pictureOf(chosen.food, '?w=120&h=120') })
          close()
        }}
        onDismiss={close}
      />
      <ReportAllergenBottomSheet
        babyId={babyId}
        allergens={reaction?.allergens}
        picture={reaction?.picture}
        onSuccess={() => {
          setReaction(undefined)
          tell(`${texts}.toastMessages.allergenReportedSuccessfully`)
        }}
        onCancel={() => setReaction(undefined)}
      />
    </>
  )
}

const texts = 'tastara.homeScreen.myFoodsAndMealsScreen'
const tell = (text: TranslationKey) => CustomToast.show({ type: 'success', text1: translate(text) })

/**
 * The button shows just an icon, so its label is spoken from the aria-label. The skill's title in
 * it tells the buttons of several skills apart.
 */
const SkillTitle = ({ skill: { title, skillId } }: { skill: Skill }) => (
  <View style={styles.skill}>
    <Text accessibilityRole="header" text={title} style={styles.title} />
    <Pressable
      accessibilityRole="button"
      aria-label={`${translate('tastara.homeScreen.progressSlider.bottomSheetCta')}: ${title}`}
      hitSlop={10}
      onPress={() => openAddFoods(skillId)}
    >
      <Plus size={24} color={colors.brandPrimary} />
    </Pressable>
  </View>
)

interface DeleteFoodSheetProps {
  food: SkillFood | undefined
  isBusy: boolean
  failure: string | false
  onAnswer: (isSilenced: boolean) => void
  onDismiss: () => void
}

/**
 * Everything but the food is passed on unchanged, so these props must keep the names that
 * RemovalSheet uses.
 */
const DeleteFoodSheet = ({ food, ...answers }: DeleteFoodSheetProps) => {
  const { sheet, shown } = useSheetOf(food)
  return (
    <RemovalSheet
      {...answers}
      sheet={sheet}
      name={shown?.title ?? ''}
      picture={shown ? pictureOf(shown, '?w=120&h=120') : ''}
      title={translate('tastara.homeScreen.deleteNonAllergenFoodBottomSheet.title')}
      text={translate('tastara.homeScreen.deleteNonAllergenFoodBottomSheet.description')}
      answer={translate('tastara.homeScreen.deleteNonAllergenFoodBottomSheet.acceptCta')}
      cancel={translate('tastara.homeScreen.deleteNonAllergenFoodBottomSheet.cancelCta')}
    />
  )
}

const { colors, text } = aeroTheme

/**
 * The horizontal padding of content and the gap of foods are part of the card width worked out in
 * FoodsContent. Changing one means changing the other.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 16, paddingBottom: 40 },
  skill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 24 },
  title: { ...text.semibold.lg, flex: 1, color: colors.brandPrimary },
  foods: { flexDirection: 'row', gap: 16, marginBottom: 16 },
  empty: { ...text.regular.base, marginTop: 24, textAlign: 'center', color: colors.textLighter },
})
