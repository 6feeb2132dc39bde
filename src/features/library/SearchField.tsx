import { type ComponentProps, useEffect, useState } from 'react'
import { translate, useLanguage } from '@/i18n'
import { AeroSearchBar, useDebounce } from '@/ui'

/** How long typing rests, in milliseconds, before it counts as the term. The device searches by itself. */
const REST = 300

type SearchFieldProps = Pick<ComponentProps<typeof AeroSearchBar>, 'searchAnimatedStyle'> & {
  /** Must stay the same function. */
  onTerm: (term: string) => void
}

/** Keeps what is typed to itself, so that a key draws only the field again. */
export function SearchField({ onTerm, searchAnimatedStyle }: SearchFieldProps) {
  const [text, setText] = useState('')
  const term = useDebounce(text, REST)
  useEffect(() => onTerm(term), [term, onTerm])
  useLanguage()
  return (
    <AeroSearchBar
      placeholder={translate('library.searchPlaceholder')}
      searchValue={text}
      onTextChange={setText}
      searchAnimatedStyle={searchAnimatedStyle}
    />
  )
}
