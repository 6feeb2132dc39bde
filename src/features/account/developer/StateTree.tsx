/*
 * Draws an object as a tree of foldable rows. `StateTree` lists the parts and hands objects and
 * arrays to `Branch`, which renders another `StateTree` for its value once it is opened, so the
 * two go one level deeper per press. A part that `entriesOf` masks arrives as a string and becomes
 * a leaf, even if it was an object.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { colors, Text } from '@/ui'
import { entriesOf } from './entries'

/**
 * `typeof null` is 'object', so without the second test a null would reach `Object.keys` in
 * `Branch` and throw.
 */
const isBranch = (value: unknown): value is object => typeof value === 'object' && value !== null

/** What an object holds, a line each. A branch is read only once it is opened, for the whole store is large. */
export const StateTree = ({ value }: { value: object }) => (
  <View>
    {entriesOf(value).map(([name, part]) =>
      isBranch(part) ? (
        <Branch key={name} name={name} value={part} />
      ) : (
        <Text key={name} variant="footnote" text={`${name}: ${JSON.stringify(part)}`} style={styles.leaf} />
      ),
    )}
  </View>
)

const Branch = ({ name, value }: { name: string; value: object }) => {
  const [isOpen, setIsOpen] = useState(false)
  const Chevron = isOpen ? ChevronDown : ChevronRight
  // Counts keys without descending: three items show as `[3]`, an empty object as `{0}`.
  const size = Object.keys(value).length
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.branch}
      >
        <Chevron size={16} color={colors.text} />
        <Text variant="footnote" text={`${name} ${Array.isArray(value) ? `[${size}]` : `{${size}}`}`} />
      </Pressable>
      {isOpen && (
        <View style={styles.inside}>
          <StateTree value={value} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  branch: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32 },
  leaf: { paddingLeft: 20, paddingVertical: 4 },
  inside: { paddingLeft: 16 },
})
