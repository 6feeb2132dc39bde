/*
 * Picks the skill to announce and draws the card for it. `skillToBegin` chooses from the current
 * skills or gives undefined when there is nothing to begin, and `NextSkillCard` turns a skill into
 * the texts, picture and handlers of the banner.
 */
import { useBabyName } from '@/common/babies'
import type { CurrentSkills, SkillSummary } from '@/core/rest'
import { translate } from '@/i18n'
import { interpolateBabyName } from '@/model/texts'
import { AeroOrvantaCardBanner } from './AeroOrvantaCardBanner'
import { introPictureOf } from './introPictures'
import { isAllergenSkill, openSkill } from './openSkill'

/** A skill under way that has lost all its meals needs new foods; without any skill under way the next one begins. */
export function skillToBegin({ activeSkills, nextSkill }: CurrentSkills): SkillSummary | undefined {
  // Meals sit on the skill itself or in its series, so both are counted: no recipes of its own and
  // two series with 0 and 1 make 1, which isn't empty.
  const isEmpty = ({ recipes, series }: (typeof activeSkills)[number]) =>
    [...recipes, ...series.flatMap((serie) => serie.recipes)].length === 0
  const leftEmpty = activeSkills.find(isEmpty)
  // When every skill under way still has meals, leftEmpty is undefined and so is the answer: the
  // next skill has to wait until activeSkills is empty.
  if (leftEmpty || activeSkills.length > 0) return leftEmpty
  return nextSkill?.hasMoreSkills ? nextSkill : undefined
}

interface NextSkillCardProps {
  skill: SkillSummary
  onShowAllergenInfo: () => void
}

/** Announces what comes next on the path, with the way into it. */
export function NextSkillCard({ skill, onShowAllergenInfo }: NextSkillCardProps) {
  const babyName = useBabyName()
  const { skillId, introSkillCardTitle, introSkillCardDescription, introSkillCardCta, introSkillCtaCard } = skill
  const texts = 'tastara.homeScreen.noFoodsBanner'
  // introSkillCardCta counts only when it is a string, otherwise introSkillCtaCard is taken. A
  // label without content falls through to the translation below.
  const cta = typeof introSkillCardCta === 'string' ? introSkillCardCta : introSkillCtaCard
  return (
    <AeroOrvantaCardBanner
      image={{ src: introPictureOf(skillId), alt: translate(`${texts}.imageAlt`) }}
      title={interpolateBabyName(introSkillCardTitle || translate(`${texts}.title`), babyName)}
      subtitle={interpolateBabyName(introSkillCardDescription || translate(`${texts}.description`), babyName)}
      CTALabel={cta || translate(`${texts}.ctaLabel`)}
      onCTAPress={() => openSkill(skill)}
      onShowAllergenInfo={isAllergenSkill(skill) ? onShowAllergenInfo : undefined}
    />
  )
}
