import type { AllergenSerie } from '@/content'
import type { FoodHit, SkillFoodOption } from '@/core/rest'
import { allergenFree } from '@/model/allergens'
import { getImageUrl } from '@/model/records'
import { itemsOf } from '@/model/records/collections'

/** The food that begins a series, in the form of the other foods on offer. */
export const optionOfSerie = ({ sys, allergenFood }: AllergenSerie): SkillFoodOption => ({
  sys: { id: allergenFood?.sys.id ?? '' },
  title: allergenFood?.title ?? '',
  slug: allergenFood?.slug ?? '',
  attributes: { allergenFree: allergenFood?.attributes?.allergenFree ?? allergenFree([]) },
  foodTypeCollection: { items: itemsOf(allergenFood?.foodTypeCollection).map(({ name }) => ({ name: name ?? '' })) },
  featureImage: { image: { url: allergenFood?.featureImage?.image?.url ?? '' } },
  serieId: sys.id,
  isFromSkill: true,
})

/** A food that the parent searched for: it stands outside the skill's plan. */
export const optionOfHit = ({ document }: FoodHit): SkillFoodOption => ({
  sys: { id: document.id },
  title: document.title,
  slug: document.slug,
  attributes: { allergenFree: document.allergenFree ?? allergenFree([]) },
  foodTypeCollection: { items: document.foodType.slice(0, 1).map((name) => ({ name })) },
  featureImage: { image: { url: document.featureImage.fields.image.fields.file.url } },
  isFromSkill: false,
})

/** Of a card, and as small as sheets and the strip of chosen foods show it. */
export const cardPicture = ({ featureImage }: SkillFoodOption): string => getImageUrl(featureImage, '?w=480&h=320')
export const smallPicture = ({ featureImage }: SkillFoodOption): string => getImageUrl(featureImage, '?w=120&h=120')
