/*
 * Lays out a modal sheet whose text scrolls while its buttons stay in place beneath. Callers
 * supply the words, the icon and the handlers, and open it through the ref; the component holds no
 * state of its own. The window's height decides both how much of the screen the sheet takes and
 * how much room is left under the buttons.
 */
import type { ReactNode, Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import {
  AeroButton,
  type AeroButtonProps,
  aeroTheme,
  BottomSheetModal,
  DarkBackdrop,
  fingerHigh,
  HelperTooltip,
  MoreBelow,
  type SheetHandle,
  SheetScrollArea,
  Standing,
  Text,
  useSheetRoom,
} from '@/ui'

const { colors, text } = aeroTheme

/**
 * Nothing is added to onPress here: a handler that is meant to close the sheet has to dismiss it
 * through the ref.
 */
export interface MigrationSheetButton {
  /**
   * Also the React key, so two buttons of one sheet need different texts.
   */
  text: string
  onPress: () => void
  variant?: AeroButtonProps['variant']
  /**
   * Puts a help icon at the right, and keeps 56 points free on both sides so that the button stays
   * centred beside it.
   */
  tooltipText?: string
}

export interface AeroMigrationBottomSheetProps {
  ref: Ref<SheetHandle>
  icon: ReactNode
  title: string
  description: string
  /**
   * Drawn as bullets with the text as key, so no two may be alike; an empty list leaves no gap.
   */
  listItems?: readonly { text: string }[]
  description2?: string
  /**
   * The link is drawn inside this line, so without it footerLinkText isn't shown either.
   */
  footerText?: string
  footerLinkText?: string
  onFooterLinkPress?: () => void
  /**
   * Drawn from top to bottom in the order given.
   */
  buttons: readonly MigrationSheetButton[]
  /** Height as a share of the screen. */
  snapPoint?: `${number}%`
  /** After every close, whatever closed it. */
  onDismiss?: () => void
}

/** The sheet in which every move between the experiences is offered. */
export const AeroMigrationBottomSheet = (props: AeroMigrationBottomSheetProps) => {
  const { ref, icon, title, description, listItems = [], description2, buttons, snapPoint = '88%', onDismiss } = props
  const { footerText, footerLinkText, onFooterLinkPress } = props
  const { paddingBottom } = useSheetRoom()
  // On a low screen what a move costs would lie below the fold.
  const isLow = useWindowDimensions().height < 700
  // With dynamic sizing off, the single snap point sets the height. A sheet asking for 73% gets
  // about 584 points on a screen of 800, but on one of 667 it gets 88%, about 587. Below the
  // buttons a higher screen keeps at least 40 points, a low one only the sheet's own padding.
  return (
    <BottomSheetModal
      ref={ref}
      accessibilityLabel={title}
      enableDynamicSizing={false}
      snapPoints={[isLow ? '88%' : snapPoint]}
      backdropComponent={DarkBackdrop}
      onDismiss={onDismiss}
    >
      <SheetScrollArea showsVerticalScrollIndicator={false} style={styles.fill} contentContainerStyle={styles.body}>
        <View style={styles.icon}>{icon}</View>
        <Text accessibilityRole="header" text={title} style={styles.title} />
        <Text text={description} style={styles.description} />
        {listItems.length > 0 && (
          <View style={styles.list}>
            {listItems.map((item) => (
              <View key={item.text} style={styles.item}>
                <Text aria-hidden text="•" style={styles.bullet} />
                <Text text={item.text} style={styles.itemText} />
              </View>
            ))}
          </View>
        )}
        {description2 ? <Text text={description2} style={styles.description2} /> : null}
        {footerText ? (
          <Text style={styles.footer}>
            {`${footerText} `}
            {footerLinkText ? <Text text={footerLinkText} onPress={onFooterLinkPress} style={styles.link} /> : null}
          </Text>
        ) : null}
      </SheetScrollArea>
      <Standing style={[styles.buttons, { paddingBottom: isLow ? paddingBottom : Math.max(40, paddingBottom) }]}>
        <MoreBelow />
        {buttons.map(({ tooltipText, ...button }) => (
          <View key={button.text}>
            <AeroButton {...button} containerStyle={tooltipText ? styles.besideTooltip : undefined} />
            {tooltipText ? (
              <View style={styles.tooltip}>
                <HelperTooltip text={tooltipText} positionX="right" iconColor={colors.brandPrimary} />
              </View>
            ) : null}
          </View>
        ))}
      </Standing>
    </BottomSheetModal>
  )
}

/**
 * Shared by the centred texts. The const assertion keeps 'center' a literal; widened to string it
 * would not fit the type of a text style.
 */
const ink = { color: colors.brandPrimary, textAlign: 'center' } as const

const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 16, paddingBottom: 32 },
  icon: { marginTop: 22, marginBottom: 36 },
  title: { ...text.semibold['2xl'], ...ink, marginBottom: 16 },
  description: { ...text.regular.sm, ...ink, lineHeight: 22, marginBottom: 16 },
  list: { marginBottom: 24, gap: 4 },
  item: { flexDirection: 'row' },
  bullet: { ...text.semibold.sm, lineHeight: 20, marginRight: 8, color: colors.brandPrimary },
  itemText: { ...text.regular.sm, lineHeight: 20, flexShrink: 1, color: colors.brandPrimary },
  description2: { ...text.semibold.sm, ...ink, lineHeight: 22, marginBottom: 24 },
  footer: { ...text.regular.xs, ...ink },
  link: { ...fingerHigh, ...text.semibold.xs, color: colors.brandPrimary, textDecorationLine: 'underline' },
  buttons: { gap: 12, paddingHorizontal: 16, paddingTop: 16, backgroundColor: '#FFFFFF' },
  besideTooltip: { paddingHorizontal: 56 },
  tooltip: { position: 'absolute', right: 16, top: 0, bottom: 0, justifyContent: 'center' },
})
