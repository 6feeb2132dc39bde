/*
 * Puts the library's search header above its list. The term is state of the screen, passed up by
 * the field and down to LibrarySection.
 */
import { useState } from 'react'
import { OfflineBanner } from '@/common/OfflineBanner'
import { SearchTabHeader } from '@/common/SearchTabHeader'
import { Routes, useParams } from '@/core/navigation'
import { Screen } from '@/ui'
import { SearchField } from '../SearchField'
import { LibrarySection } from './LibrarySection'
import { LibraryTabProvider, useLibraryTabContext } from './LibraryTabContext'

export function LibraryScreen() {
  const [term, setTerm] = useState('')
  return (
    <LibraryTabProvider>
      <Screen statusBarStyle="light">
        <LibraryHeader onTerm={setTerm} />
        <OfflineBanner />
        <LibrarySection searchTerm={term} />
      </Screen>
    </LibraryTabProvider>
  )
}

/**
 * A component of its own because the context has to be read below LibraryTabProvider, which
 * LibraryScreen itself renders.
 */
function LibraryHeader({ onTerm }: { onTerm: (term: string) => void }) {
  const { visit } = useParams(Routes.library)
  return (
    <SearchTabHeader
      titleTx="library.library"
      isExpanded={useLibraryTabContext().areFiltersVisible}
      renderField={(style) => <SearchField key={visit} onTerm={onTerm} searchAnimatedStyle={style} />}
    />
  )
}
