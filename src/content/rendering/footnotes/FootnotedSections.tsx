import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { translate } from '@/i18n'
import type { HtmlSection } from '@/model/records'
import { Loading, tw } from '@/ui'
import type { HtmlString } from '../html/createHtmlString'
import { type HtmlLook, types } from '../html/look'
import { SharedHtml } from '../html/views'
import type { NoteStyle } from './markers'
import { useFootnotedSections } from './useFootnotedSections'

export interface FootnotedSectionsProps {
  sections: readonly HtmlSection[]
  notes: NoteStyle
  look: HtmlLook
  /** Draws one text in that look. */
  draw: (text: HtmlString) => ReactNode
  /** Receives the texts of the footnotes, number 1 first. */
  onFootnotes?: (footnotes: string[]) => void
}

const spaced = { marginBottom: 8 }

/** Sections of a page with numbered footnotes and the pictures that editors put between them. */
export const FootnotedSections = memo(function FootnotedSections(props: FootnotedSectionsProps) {
  const { sections, notes, look, draw, onFootnotes } = props
  const prepared = useFootnotedSections(sections, notes, onFootnotes)
  if (sections.length === 0) {
    return (
      <View style={tw('flex-1')}>
        <Loading />
      </View>
    )
  }
  return (
    <SharedHtml look={look}>
      {prepared.map(({ title, content, tip, repeatableContent }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: sections have no ids and are replaced all at once
        <View key={index} style={tw('mb-4')}>
          {title ? draw({ htmlString: title, type: types.HEADING, wrapperStyles: spaced }) : null}
          {content ? draw({ htmlString: content, wrapperStyles: spaced }) : null}
          {tip ? draw({ htmlString: tip, prepend: `» ${translate('common.tip')}: `, wrapperStyles: spaced }) : null}
          {repeatableContent?.map((text, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: nor have their texts
            <View key={position}>{draw({ htmlString: text })}</View>
          ))}
        </View>
      ))}
    </SharedHtml>
  )
})
