/*
 * Gives the shared header context the foods tab's names and error text.
 */
import { TabHeaderProvider, useTabHeader } from '@/common/collapsingHeader'

export const FoodsTabProvider = TabHeaderProvider
export const useFoodsTabContext = () => useTabHeader('useFoodsTabContext must be used within a FoodsTabProvider')
