/*
 * A panel that unfolds on a press to explain what to do about a reaction, with a link to an
 * article inside the text. One boolean drives the chevron, the expanded state given to screen
 * readers and whether the text is rendered at all. It is kept nowhere else, so the panel is closed
 * again whenever it is mounted anew.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import Info from 'lucide-react-native/icons/info'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { openSevereReactionArticle } from '@/common/reactions'
import { translate } from '@/i18n'
import { aeroTheme, Text } from '@/ui'

/** Closed until the parent wants to know what to do about a reaction. */
export function WhatToDo() {
  const [isOpen, setIsOpen] = useState(false)
  // Needs its capital letter, as JSX takes a lower-case name for a built-in element.
  const Chevron = isOpen ? ChevronUp : ChevronDown
  // The open text closes the panel when pressed, but its wrapper is neither focusable nor an
  // accessibility element: the head already offers that action, and grouping the text into one
  // element would hide the link from screen readers. The code adds a space only before the last
  // part, so the one before the link has to come from the translation.
  return (
    <View style={styles.panel}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.head}
      >
        <Info size={20} color={colors.brandPrimary} />
        <Text tx="tastara.tracker.reactionsTab.banner.title" style={styles.title} />
        <Chevron size={20} color={colors.brandPrimary} />
      </Pressable>
      {isOpen && (
        <Pressable accessible={false} tabIndex={-1} onPress={() => setIsOpen(false)}>
          <Text style={styles.text}>
            {translate('tastara.tracker.reactionsTab.banner.descriptionStart')}
            <Text
              tx="tastara.tracker.reactionsTab.banner.descriptionDeeplink"
              onPress={openSevereReactionArticle}
              style={{ textDecorationLine: 'underline' }}
            />
            {` ${translate('tastara.tracker.reactionsTab.banner.descriptionEnd')}`}
          </Text>
        </Pressable>
      )}
    </View>
  )
}

const { colors, text: type } = aeroTheme

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.warningSecondary,
    backgroundColor: colors.warningTertiary,
  },
  head: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  title: { ...type.semibold.base, flex: 1, color: colors.brandPrimary },
  text: { ...type.regular.base, paddingHorizontal: 16, paddingBottom: 16, color: colors.brandPrimary },
})
