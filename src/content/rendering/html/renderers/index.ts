/*
 * Gathers the renderers by tag: pages add figures and marked lists, recipes add separators and
 * steps, and both share tables.
 */
import type { CustomTagRendererRecord } from '@native-html/render'
import { figure } from './figure'
import { pageLists, recipeLists } from './lists'
import { paragraph } from './paragraph'
import { table } from './table'

export const pageRenderers: CustomTagRendererRecord = { table, figure, ...pageLists }
export const recipeRenderers: CustomTagRendererRecord = { table, p: paragraph, ...recipeLists }
