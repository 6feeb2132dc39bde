import type { RouteId } from '@/core/navigation'
import type { TranslationKey } from '@/i18n'
import type { OnboardingAnswersUpdate } from '@/model/babies'
import type { AeroSelectorVariant } from '@/ui'
import type { Speaker } from '../asking/AeroChatBubble'
import type { InfoText } from '../asking/InfoSheet'
import type { Option } from '../asking/Options'

type Answers = Required<OnboardingAnswersUpdate>
type ListKey = 'concerns' | 'allergens' | 'supplements' | 'dietary' | 'medicalConcerns'
type TextKey = Exclude<keyof Answers, ListKey | 'doctorOrder' | 'currentScreen'>

interface Question<Key, Value extends string> {
  /** As the reports call the screen. */
  screen: string
  /** Nobody asks the first questions: they stand as titles. */
  speaker?: Speaker
  text: TranslationKey
  look: AeroSelectorVariant
  options: readonly Option<Value>[]
  answer: Key
  /** What the messaging service knows the answer by. */
  attribute?: string
  /** Also the messaging service hears that the question was seen. */
  isToldToMessaging?: true
}

/** Which of the answers have something to them, by answer. */
type ByAnswer<Value extends string, Content> = { readonly [Answer in Value]?: Content }

/** A tap on an option answers it. */
interface OneAnswerTo<Key, Value extends string> extends Question<Key, Value> {
  /** What the parent reads before the questionnaire goes on. */
  sheets?: ByAnswer<Value, InfoText>
  /** Where it goes on when that isn't the question that follows. */
  skipsTo?: ByAnswer<Value, RouteId>
  /** What comes in between. A questionnaire that is left there goes on after it. */
  detours?: ByAnswer<Value, RouteId>
}

interface ManyAnswersTo<Key, Value extends string> extends Question<Key, Value> {
  cta: TranslationKey
  /** The answer that stands alone. */
  exclusive?: Value
}

export type OneAnswerQuestion = { [Key in TextKey]: OneAnswerTo<Key, Answers[Key]> }[TextKey]
export type ManyAnswersQuestion = { [Key in ListKey]: ManyAnswersTo<Key, Answers[Key][number]> }[ListKey]
