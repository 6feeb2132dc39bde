/*
 * Merges the food groups of this folder into a single lookup from food name to page, built once
 * when the module loads.
 */
import type { FoodName } from '../facts'
import type { Page } from '../page'
import { berriesAndCitrus } from './berries-and-citrus'
import { dairyAndEggs } from './dairy-and-eggs'
import { fruit } from './fruit'
import { grains } from './grains'
import { greens } from './greens'
import { legumes, oilsAndHerbs } from './legumes-oils-herbs'
import { meatAndFungi } from './meat-and-fungi'
import { nutsAndSeeds, other } from './nuts-and-seeds'
import { rootsAndSquashes } from './roots-and-squashes'
import { seafood } from './seafood'

/**
 * Spreads apply in order, so a key present in two groups silently keeps the later page. The Record
 * type demands a page for each name in FoodName, but spread objects get no excess-key check, so a
 * surplus key compiles unnoticed.
 */
export const pages: Record<FoodName, Page> = {
  ...fruit,
  ...berriesAndCitrus,
  ...rootsAndSquashes,
  ...greens,
  ...legumes,
  ...oilsAndHerbs,
  ...grains,
  ...meatAndFungi,
  ...dairyAndEggs,
  ...seafood,
  ...nutsAndSeeds,
  ...other,
}
