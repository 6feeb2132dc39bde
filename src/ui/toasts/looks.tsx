/*
 * Picks the colours and the icon of an aero toast from its type, so that a toast's icon and its
 * words share one colour.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check'
import CircleX from 'lucide-react-native/icons/circle-x'
import Info from 'lucide-react-native/icons/info'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import { aeroTheme } from '../tokens/aero'
import type { AeroToastType } from './shown'

const { colors } = aeroTheme
const icons = { success: CircleCheck, error: CircleX, warning: TriangleAlert, info: Info }

/**
 * The keys are built from the type: 'warning' reads warningTertiary and warningPrimary from the
 * theme, so a further type needs both.
 */
export const getToastColors = (type: AeroToastType) => ({
  background: colors[`${type}Tertiary`],
  border: colors[`${type}Primary`],
  text: colors.textDarker,
})

export const getToastIcon = (type: AeroToastType) => {
  const Icon = icons[type]
  return <Icon size={24} color={getToastColors(type).text} />
}
