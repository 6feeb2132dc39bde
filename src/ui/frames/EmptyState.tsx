/*
 * Builds the message that stands in for absent content: a title, a subtitle and up to two outline
 * buttons. Two layouts share one set of props and the same `Buttons`. `EmptyState` centres its
 * words and can put a picture above them, while `EmptyStateV3` leaves the picture out and follows
 * the theme's small text.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { growth, isTextLarge } from '../text/growth'
import { type LabelProps, Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'

interface EmptyStateProps {
  /**
   * Its presence also sets the weights in `EmptyState`: with a picture the title is bold and the
   * subtitle plain, without one the subtitle is emphasized.
   */
  picture?: ReactNode
  titleTx?: LabelProps['tx']
  subTitleTx?: LabelProps['tx']
  subTitleText?: string
  ctaTx?: LabelProps['tx']
  onCtaPress?: () => void
  /** What a press has begun still runs. */
  isCtaBusy?: boolean
  secondaryCtaTx?: LabelProps['tx']
  onSecondaryCtaPress?: () => void
}

/** What a list shows when it has nothing to show. */
export const EmptyState = (props: EmptyStateProps) => (
  <View style={styles.column}>
    {/* Words in a large type need all of a small screen. */}
    {props.picture && !isTextLarge() && <View style={styles.picture}>{props.picture}</View>}
    {props.titleTx && (
      <Text
        variant="title3Emphasized"
        weight={props.picture ? 'bold' : undefined}
        maxFontSizeMultiplier={growth.label}
        tx={props.titleTx}
        style={styles.title}
      />
    )}
    <Text
      variant={props.picture ? 'body' : 'bodyEmphasized'}
      maxFontSizeMultiplier={growth.label}
      tx={props.subTitleTx}
      text={props.subTitleText}
      style={styles.subtitle}
    />
    <Buttons {...props} />
  </View>
)

/** The same in the current look, for a list whose place something else takes below. */
export const EmptyStateV3 = (props: EmptyStateProps) => (
  <View style={styles.columnV3}>
    {props.titleTx && <Text variant="title3Emphasized" tx={props.titleTx} style={styles.titleV3} />}
    <Text tx={props.subTitleTx} text={props.subTitleText} style={styles.subtitleV3} />
    <Buttons {...props} />
  </View>
)

/**
 * The first button appears for its label alone, the second only with both label and handler. A
 * caller can therefore pass a fixed second label and leave out the handler to have no such button,
 * as `LoadingFailed` does when it gets no `onBack`. Only the first can show that it is busy.
 */
function Buttons({ ctaTx, onCtaPress, isCtaBusy, secondaryCtaTx, onSecondaryCtaPress }: EmptyStateProps) {
  return (
    <>
      {ctaTx && (
        <Button
          variant="outline"
          tx={ctaTx}
          onPress={onCtaPress}
          loading={isCtaBusy}
          containerStyleSx={styles.firstButton}
        />
      )}
      {secondaryCtaTx && onSecondaryCtaPress && (
        <Button
          variant="outline"
          tx={secondaryCtaTx}
          onPress={onSecondaryCtaPress}
          containerStyleSx={styles.secondButton}
        />
      )}
    </>
  )
}

/**
 * Shared by both buttons, which differ only in the gap above them: 20 for the first, 10 for the
 * second.
 */
const button = { flex: 0, marginHorizontal: 60 }

/**
 * The large type that leaves out the picture also cuts the margin above the column from 60 to 16,
 * which gives the words more room.
 */
const styles = StyleSheet.create({
  column: { marginTop: isTextLarge() ? 16 : 60, paddingHorizontal: 20 },
  picture: { alignItems: 'center', marginBottom: 20 },
  title: { fontSize: 19, textAlign: 'center', marginBottom: 8 },
  subtitle: { fontSize: 17, lineHeight: 24, textAlign: 'center' },
  columnV3: { marginTop: 20 },
  titleV3: { fontSize: 19, marginBottom: 8 },
  subtitleV3: {
    ...aeroTheme.text.regular.sm,
    fontSize: 15,
    lineHeight: 22,
    color: aeroTheme.colors.textLighter,
  },
  firstButton: { ...button, marginTop: 20 },
  secondButton: { ...button, marginTop: 10 },
})
