import type { ReactNode, RefObject } from 'react'
import { StyleSheet } from 'react-native'
import { AeroButton } from '../buttons'
import { ErrorNote, Text } from '../text'
import { aeroTheme } from '../tokens'
import { AeroBottomSheet, type AeroBottomSheetProps } from './AeroBottomSheet'
import type { SheetHandle } from './types'

type Passed = Pick<
  AeroBottomSheetProps,
  'titleStyle' | 'titleLines' | 'bodyLimit' | 'step' | 'onBack' | 'enablePanDownToClose' | 'isUnasked' | 'onDismiss'
>

interface QuestionSheetProps extends Passed {
  sheet: RefObject<SheetHandle | null>
  /** What it is about: a picture or an icon. */
  header?: ReactNode
  title: string
  text?: string
  /** Below the text. */
  children?: ReactNode
  answer: string
  onAnswer: () => void
  isDisabled?: boolean
  /** What the answer has begun still runs: the sheet stays until that has ended. */
  isBusy?: boolean
  /** It can be closed meanwhile, as all that `openSheet` has opened. */
  canBeLeft?: boolean
  /** What went wrong with it: the sheet stays, to try again. */
  failure?: string | false
  /** A second button; alone it closes the sheet. */
  other?: string
  /** With an outline, for one that is as likely as the answer. */
  otherVariant?: 'secondary' | 'tertiary'
  onOther?: () => void
  /** In place of the second button. */
  otherAction?: ReactNode
  /** The parent has to choose one of the buttons. */
  insists?: boolean
}

/** Asks the parent something, or tells them, before anything happens. */
export function QuestionSheet({
  sheet,
  header,
  text: words,
  children,
  answer,
  onAnswer,
  isDisabled,
  isBusy = false,
  canBeLeft = false,
  failure,
  other,
  otherVariant = 'tertiary',
  onOther = () => sheet.current?.dismiss(),
  otherAction,
  insists = false,
  onBack,
  ...passed
}: QuestionSheetProps) {
  return (
    <AeroBottomSheet
      {...passed}
      bottomSheetRef={sheet}
      customHeader={header}
      onBack={isBusy ? undefined : onBack}
      isHeld={insists || (isBusy && !canBeLeft)}
      bottomSheetActions={
        <>
          {failure ? <ErrorNote text={failure} /> : null}
          <AeroButton text={answer} disabled={isDisabled} loading={isBusy} onPress={onAnswer} />
          {other ? <AeroButton variant={otherVariant} text={other} disabled={isBusy} onPress={onOther} /> : null}
          {otherAction}
        </>
      }
    >
      {words ? <Text text={words} style={styles.text} /> : null}
      {children}
    </AeroBottomSheet>
  )
}

const styles = StyleSheet.create({
  text: { ...aeroTheme.text.regular.base, color: aeroTheme.colors.textLighter, textAlign: 'center' },
})
