import { useEffect } from 'react'
import { setSelectedLanguage, useAppDispatch } from '@/core/store'
import { useLanguage } from '@/i18n'

/** The gallery switches the language of texts alone; records follow the one in the store. */
export function useContentLanguage() {
  const language = useLanguage()
  const dispatch = useAppDispatch()
  useEffect(() => {
    dispatch(setSelectedLanguage(language))
  }, [dispatch, language])
}
