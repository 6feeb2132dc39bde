/*
 * Draws a recipe's picture, title and facts as one pressable area, with the action buttons laid
 * over the picture. The heart and list buttons bring their own state and need only the recipe's
 * id, title and size from here. Taking the recipe out of a list is done in this module: the press
 * sends an edit for the active baby, and a refusal is told to the parent.
 */
import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ReactionBadge } from '@/common/babies'
import { tellIfRefused } from '@/common/tellIfRefused'
import { type RecipeList, useEditListMutation } from '@/core/rest'
import { selectActiveBabyId, useAppSelector } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import type { ImageSizes } from '@/model/records'
import { getScreenWidth } from '@/platform'
import { colors, Image, Text, tw } from '@/ui'
import { type ActionSize, HeartButton, ListButton, SIZES } from './actions'
import { IconButton } from './IconButton'
import { RecipeTileBadge } from './RecipeTileBadge'

interface RecipeTileProps {
  id: string
  title: string
  image?: { sizes?: Partial<ImageSizes> }
  /** The list that the tile stands in: its recipe can be taken out where `hideDelete` is false. */
  item?: RecipeList
  age?: string
  skillLevel?: string
  cookTime?: string
  /**
   * Width divided by height: a tile 300 wide with 1.5 gets a picture 200 high.
   */
  imageAspectRatio?: number
  onPress?: () => void
  hideFavourite?: boolean
  hideListed?: boolean
  hideDelete?: boolean
  /** As the editors noted them; undefined where the list doesn't know them yet. */
  allergens: readonly string[] | null | undefined
  twItemTitleStyle?: string
  sizeActionButtons?: keyof typeof SIZES
  tileWidth?: number
}

/** A recipe as a picture with what a parent may do with it at once. */
export const RecipeTile = memo(function RecipeTile(props: RecipeTileProps) {
  // `memo` compares props shallowly, so a new `onPress` closure or a new `allergens` array draws
  // the tile again.
  const { id, title, image, allergens, item, age, skillLevel, cookTime, imageAspectRatio = 1.5, onPress } = props
  const { hideFavourite = false, hideListed = false, hideDelete = true } = props
  const { twItemTitleStyle = '', sizeActionButtons = 'medium', tileWidth: width = getScreenWidth() - 32 } = props
  const size = SIZES[sizeActionButtons]
  // An empty array flattens to nothing, so undefined and empty facts drop out: ['6m', undefined,
  // ''] becomes ['6m'], and without facts the row of badges is left out.
  const facts = [age, skillLevel, cookTime].flatMap((fact) => fact || [])
  // Called for its subscription alone: a change of language draws this memoised tile again, and
  // with it the buttons whose spoken labels come from `translate`.
  useLanguage()
  // The buttons are siblings of the pressable area, not children, so a tap on one doesn't also
  // open the recipe. They come after it and thus lie on top.
  return (
    <View style={{ width }}>
      <Pressable accessibilityRole="button" onPress={onPress}>
        <View style={[styles.picture, { width, height: width / imageAspectRatio }]}>
          <Image uri={image?.sizes?.lg} recyclingKey={id} style={StyleSheet.absoluteFill} />
          <View style={styles.mark}>
            <ReactionBadge meal={{ allergens }} />
          </View>
        </View>
        <Text text={title} style={[tw('font-sofia-bold text-base text-primary mt-2'), tw(twItemTitleStyle)]} />
        {facts.length > 0 && (
          <View style={styles.badges}>
            {facts.map((fact) => (
              <RecipeTileBadge key={fact} attribute={fact} />
            ))}
          </View>
        )}
      </Pressable>
      {item && !hideDelete && <RemoveButton id={id} title={title} list={item} size={size} />}
      {hideListed ? null : <ListButton id={id} title={title} size={size} />}
      {hideFavourite ? null : <HeartButton id={id} title={title} size={size} />}
    </View>
  )
})

type RemoveButtonProps = { id: string; title: string; list: RecipeList; size: ActionSize }

function RemoveButton({ id, title, list, size }: RemoveButtonProps) {
  const babyId = useAppSelector(selectActiveBabyId)
  const [editList] = useEditListMutation()
  const remove = async () => {
    // The mutation resolves with `error` instead of throwing, so a failed edit reaches the next
    // line without a try.
    const { error } = await editList({ babyId, listId: list.listId, remove: [id] })
    tellIfRefused(!error, `list ${list.listId}/${id}`)
  }
  return (
    <View style={styles.remove}>
      <IconButton
        iconName="trashBin"
        buttonSize={size.square}
        iconSize={size.icon}
        accessibilityLabel={translate('spoken.remove', { name: title })}
        onPress={remove}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { borderRadius: 12, overflow: 'hidden', backgroundColor: colors.palette.neutral200 },
  mark: { position: 'absolute', left: 8, bottom: 8 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 8 },
  remove: { position: 'absolute', top: 10, left: 10 },
})
