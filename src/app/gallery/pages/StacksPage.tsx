/*
 * Shows card stacks of six, three, two and one items to cover full and nearly empty stacks. Each
 * sample keeps its own front position and its own ref, so swiping one leaves the others as they
 * are. The stack reports the card it settles on, and the line below prints it.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { getScreenWidth, settings } from '@/platform'
import { AeroButton } from '@/ui/buttons'
import { AeroMealCard } from '@/ui/cards'
import { CardStack, type CardStackHandle } from '@/ui/stack'
import { Text } from '@/ui/text'
import { Sample } from '../Sample'

/**
 * Also the keys of the cards, so no name may occur twice. Six names are enough for the largest
 * sample; a larger count would still get six cards.
 */
const names = ['egg', 'peanut', 'dairy', 'fish', 'sesame', 'soy'] as const

const Stack = ({ count }: { count: number }) => {
  const stack = useRef<CardStackHandle>(null)
  // Counted from zero, hence the added one in the text: index 2 of six reads "3 / 6".
  const [front, setFront] = useState(0)
  const width = getScreenWidth() - 40
  // The button back to the first card appears from three cards upwards, so in the samples of six
  // and three.
  return (
    <View style={styles.stack}>
      <CardStack
        ref={stack}
        label={translate('common.recipes')}
        items={names.slice(0, count)}
        keyOf={(name) => name}
        renderItem={renderCard}
        width={width}
        height={248}
        onSnapToItem={setFront}
      />
      <Text text={`${front + 1} / ${count}`} style={styles.front} />
      {count > 2 && <AeroButton variant="tertiary" text="1" onPress={() => stack.current?.resetToFirst()} />}
    </View>
  )
}

/**
 * Declared outside `Stack`, so the stack gets the same function on each render. `Stack` may refer
 * to it above this line because it reads it only when drawn, after the module has run.
 */
const renderCard = (name: (typeof names)[number]) => (
  <AeroMealCard
    reaction={undefined}
    src={`${settings.CONTENTFUL_IMAGE_ORIGIN}/gallery/${name}.png?w=600`}
    title={translate(`filters.options.allergens.${name}`)}
    onPress={() => {}}
  />
)

export const StacksPage = () => (
  <>
    {[6, 3, 2, 1].map((count) => (
      <Sample key={count} name={`CardStack: ${count}`}>
        <Stack count={count} />
      </Sample>
    ))}
  </>
)

const styles = StyleSheet.create({
  stack: { marginHorizontal: -16 },
  front: { textAlign: 'center' },
})
