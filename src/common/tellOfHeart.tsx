import Heart from 'lucide-react-native/icons/heart'
import { aeroTheme, CustomToast } from '@/ui'
import type { Subject } from './tellIfRefused'

const heart = <Heart size={24} color={aeroTheme.colors.textDarker} />

/** Says that a food or a meal is a favourite now, or none any more, with a way on or back. */
export function tellOfHeart(id: string, message: string, action: { text: string; onPress: () => void }): void {
  const about: Subject = `heart ${id}`
  CustomToast.show({ message, customIcon: heart, about, action })
}
