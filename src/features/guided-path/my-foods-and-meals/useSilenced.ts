import { useEffect, useState } from 'react'
import { deviceStorage } from '@/platform'

type Switch = 'showDeleteFoodWarningSheet' | 'showDeleteAllergenWarningSheet' | 'showDeleteMealWarningSheet'

/** Whether the parent wants to be asked no more, and how to remember that. */
export function useSilenced(key: Switch): [isSilenced: boolean, silence: () => void] {
  const [isSilenced, setIsSilenced] = useState(false)
  useEffect(() => {
    deviceStorage.getItem(key).then(
      (value) => setIsSilenced(value === 'false'),
      () => {},
    )
  }, [key])
  const silence = () => {
    setIsSilenced(true)
    deviceStorage.setItem(key, 'false').catch(() => {})
  }
  return [isSilenced, silence]
}
