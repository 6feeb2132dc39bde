import { type ReactNode, type RefObject, useState } from 'react'
import { StyleSheet } from 'react-native'
import { translate, useLanguage } from '@/i18n'
import { QuestionSheet, type SheetHandle, smallTick, Toggle } from '@/ui'
import { RoundPicture } from './RoundPicture'

interface RemovalSheetProps {
  sheet: RefObject<SheetHandle | null>
  /** What is to go. */
  name: string
  picture: string
  title: string
  text: string
  answer: string
  isBusy: boolean
  /** Why it is still there: the sheet stays, to try again. */
  failure?: string | false
  /** The parent wants to be asked no more. */
  onAnswer: (isSilenced: boolean) => void
  cancel?: string
  otherAction?: ReactNode
  onDismiss: () => void
}

/** Asks before a food or a meal leaves a skill or the plan, as long as the parent wants to be asked. */
export function RemovalSheet(props: RemovalSheetProps) {
  const { sheet, name, picture, title, text, answer, isBusy, failure, ...others } = props
  const { onAnswer, cancel, otherAction, onDismiss } = others
  const [isSilenced, setIsSilenced] = useState(false)
  useLanguage()
  return (
    <QuestionSheet
      sheet={sheet}
      header={<RoundPicture uri={picture} name={name} />}
      title={title}
      text={text}
      answer={answer}
      onAnswer={() => onAnswer(isSilenced)}
      isBusy={isBusy}
      failure={failure}
      other={cancel}
      otherVariant="secondary"
      otherAction={otherAction}
      onDismiss={() => {
        setIsSilenced(false)
        onDismiss()
      }}
    >
      <Toggle
        {...smallTick}
        label={translate('tastara.progress.myPathSection.confirmBackToHomeBottomSheet.ctaLabel1')}
        value={isSilenced}
        onValueChange={setIsSilenced}
        containerStyle={styles.toggle}
      />
    </QuestionSheet>
  )
}

const styles = StyleSheet.create({ toggle: { marginTop: 20, alignSelf: 'center' } })
