import type { ComponentProps } from 'react'
import { RefreshControl as PlatformRefreshControl } from '@/platform'
import { colors } from '../tokens/colors'

/** Pull to refresh, in the app's colour. It goes to a scroll view as its `refreshControl`. */
export function RefreshControl(props: ComponentProps<typeof PlatformRefreshControl>) {
  return <PlatformRefreshControl colors={[colors.tint]} tintColor={colors.tint} {...props} />
}
