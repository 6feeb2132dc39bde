/*
 * Gives the shared collapsing header its names for the meals tab.
 */
import { TabHeaderProvider, useTabHeader } from '@/common/collapsingHeader'

export const MealsTabV3Provider = TabHeaderProvider
export const useMealsTabV3Context = () => useTabHeader('useMealsTabV3Context must be used within a MealsTabV3Provider')
