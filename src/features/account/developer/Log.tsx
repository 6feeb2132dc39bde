/*
 * Draws one dev log as a bar that unfolds when pressed. The bar holds the time and a one-line
 * summary; the indented text is formatted and rendered only while the row is open, so a long list
 * of closed rows is spared that work. Both texts come from `./entries`, which masks tokens before
 * they are drawn.
 */
import { formatISO9075 } from 'date-fns/formatISO9075'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { DevLog } from '@/core/store'
import { Text } from '@/ui'
import { formatLog, summarizeLog } from './entries'

export const Log = ({ log }: { log: DevLog }) => {
  // Belongs to this row alone, so several logs can be open at once.
  const [isOpen, setIsOpen] = useState(false)
  const Chevron = isOpen ? ChevronUp : ChevronDown
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.ruled, styles.bar]}
      >
        <Text numberOfLines={1} text={`${formatISO9075(log.createdAt)}: ${summarizeLog(log)}`} style={styles.line} />
        <Chevron size={20} color="#FFFFFF" />
      </Pressable>
      {isOpen && (
        <View style={styles.ruled}>
          <Text selectable text={formatLog(log)} style={styles.text} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderColor: '#FFFFFF', paddingVertical: 12 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { flex: 1, color: '#FFFFFF' },
  text: { color: '#FFFFFF' },
})
