import { foodDrawings } from '@/ui'

/** The app's own carrot, as large as the line icons beside it. */
export const Carrot = ({ size, color }: { size: number; color: string }) => (
  <foodDrawings.carrot width={size} height={size} color={color} />
)
