/*
 * Gives the shared collapsing-header context explore's names and its own error message.
 */
import { TabHeaderProvider, useTabHeader } from '@/common/collapsingHeader'

export const ExploreTabProvider = TabHeaderProvider
export const useExploreTabContext = () => useTabHeader('useExploreTabContext must be used within an ExploreTabProvider')
