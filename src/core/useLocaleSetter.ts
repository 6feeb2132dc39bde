import { useEffect, useState } from 'react'
import { selectedLanguageSelector, useAppSelector } from '@/core/store'
import { i18n } from '@/i18n'

/** Makes the chosen language the one that texts are looked up in. */
export function useLocaleSetter() {
  const selectedLanguage = useAppSelector(selectedLanguageSelector)
  const [isReady, setIsReady] = useState(false)
  useEffect(() => {
    if (selectedLanguage) i18n.locale = selectedLanguage
    setIsReady(true)
  }, [selectedLanguage])
  return { selectedLanguage, isReady }
}
