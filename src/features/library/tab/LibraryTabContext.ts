/*
 * Gives the shared tab header's context names and an error message of the library's own.
 */
import { TabHeaderProvider, useTabHeader } from '@/common/collapsingHeader'

export const LibraryTabProvider = TabHeaderProvider
export const useLibraryTabContext = () => useTabHeader('useLibraryTabContext must be used within a LibraryTabProvider')
