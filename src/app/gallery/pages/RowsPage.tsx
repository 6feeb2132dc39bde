/*
 * Shows food rows that can be swiped to reveal edit and delete actions. Pressing a row or an
 * action writes a short text into `last`, shown below the rows, so it is visible which handler
 * ran. The button there switches swiping on and off for the rows together.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AeroButton } from '@/ui/buttons'
import { Image, imageRegistry } from '@/ui/pictures'
import { RightActions, SwipeRow } from '@/ui/swipe'
import { Text } from '@/ui/text'
import { aeroTheme } from '@/ui/tokens'
import { Sample } from '../Sample'

/**
 * `as const` keeps the names literal for the translation keys. The widths differ to show actions
 * of 60 and 80.
 */
const foods = [
  { name: 'egg', picture: imageRegistry.allergenEgg, width: 60 },
  { name: 'peanut', picture: imageRegistry.allergenPeanut, width: 60 },
  { name: 'dairy', picture: imageRegistry.allergenDairy, width: 80 },
] as const

export const RowsPage = () => {
  const [last, setLast] = useState('')
  const [isEnabled, setEnabled] = useState(true)
  return (
    <Sample name="SwipeRow, RightActions">
      {foods.map(({ name, picture, width }) => {
        // 'egg' looks up filters.options.allergens.egg; the title serves both row and actions.
        const title = translate(`filters.options.allergens.${name}`)
        // The action handlers work from the entry they receive: deleting peanut gives 'delete
        // peanut'.
        return (
          <SwipeRow
            key={name}
            isEnabled={isEnabled}
            actions={
              <RightActions
                entry={name}
                name={title}
                width={width}
                onEdit={(entry) => setLast(`edit ${entry}`)}
                onDelete={(entry) => setLast(`delete ${entry}`)}
              />
            }
          >
            <Pressable accessibilityRole="button" style={styles.row} onPress={() => setLast(`open ${name}`)}>
              <Image source={picture} style={styles.picture} />
              <Text text={title} style={styles.title} />
            </Pressable>
          </SwipeRow>
        )
      })}
      <View style={styles.below}>
        <Text text={last} />
        <AeroButton
          variant="secondary"
          text={translate('tastara.foodDetailsScreen.foodLogs.selectLogs')}
          onPress={() => setEnabled(!isEnabled)}
        />
      </View>
    </Sample>
  )
}

/**
 * `color` follows the spread so that it wins over a colour in the text style.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 8 },
  picture: { width: 60, height: 60, borderRadius: 30 },
  title: { ...aeroTheme.text.semibold.base, color: aeroTheme.colors.textDarker },
  below: { gap: 12 },
})
