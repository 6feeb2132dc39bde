/*
 * Shows the common allergens as a row of badges, those already begun first. Each entry of
 * `mapOfAllergens` gets a status from the baby's statuses and the suspected reactions, and the
 * sorted result is drawn inside a `Section` whose link leads to the allergens page. A status is
 * put into words only once the logs of reactions have been looked at.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AllergenBadge, allergenDrawings, allergenStatusLabels } from '@/common/path'
import { useReactions } from '@/common/reactions/answer'
import { useOpenReactions } from '@/common/reactions/open/useOpenReactions'
import { navigate, Routes } from '@/core/navigation'
import { POSTHOG_EVENTS, trackPostHog } from '@/core/reports'
import { translate } from '@/i18n'
import { type BabyAllergenStatus, getAllergenStatus, mapOfAllergens } from '@/model/allergens'
import { aeroTheme, SightRow, Text } from '@/ui'
import { Section } from './Section'

/** Those that the baby has met come first; the order of the table stays otherwise. */
function sortAllergensByIntroduced(statuses: readonly BabyAllergenStatus[], suspected: ReadonlySet<string>) {
  // Spreads each entry into a new object, so the shared table is left as it is.
  const allergens = mapOfAllergens.map((allergen) => ({
    ...allergen,
    status: getAllergenStatus(allergen.id, statuses, suspected),
  }))
  const isNew = ({ status }: { status: string }) => status === 'not-started'
  // Two filters keep the table's order within each group: new A, done B, new C, done D becomes B,
  // D, A, C.
  return [...allergens.filter((allergen) => !isNew(allergen)), ...allergens.filter(isNew)]
}

function openAllergens() {
  trackPostHog(POSTHOG_EVENTS.homescreenAllergensClicked)
  navigate(Routes.allergensV3, { from: 'home' })
}

/** How far the baby is with each of the common allergens. */
export function AeroHomeAllergensSlider({ statuses }: { statuses: readonly BabyAllergenStatus[] }) {
  const { suspected, answerFor } = useReactions()
  const allergens = useMemo(() => sortAllergensByIntroduced(statuses, suspected), [statuses, suspected])
  // Before the logs have been looked at, any may have caused a reaction.
  const areLogsSeen = useOpenReactions() !== undefined
  // Has to stay below the hooks, which must run in the same order on each render.
  if (statuses.length === 0) return null
  const title = translate('tastara.homeScreen.allergensSlider.title')
  return (
    <Section title={title} onViewAll={openAllergens}>
      <SightRow aria-label={title} contentContainerStyle={styles.row}>
        {allergens.map(({ id, title, icon, status }) => {
          // A finished allergen also needs the answer 'fine'; any other status is certain as soon
          // as the logs are seen. Until then the label holds the name alone and the badge is told
          // to hide its icon, though it still gets the status, and an allergen not started is
          // still dimmed.
          const isCertain = areLogsSeen && (status !== 'done' || answerFor([id]) === 'fine')
          return (
            <View
              key={id}
              accessible
              accessibilityRole="image"
              aria-label={translate(title) + (isCertain ? `: ${translate(allergenStatusLabels[status])}` : '')}
              style={styles.allergen}
            >
              <View style={status === 'not-started' && styles.notStarted}>
                <AllergenBadge width={64} Icon={allergenDrawings[icon]} status={status} doNotShowIcon={!isCertain} />
              </View>
              <Text tx={title} style={styles.name} />
            </View>
          )
        })}
      </SightRow>
    </Section>
  )
}

const { colors, text } = aeroTheme

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, gap: 32 },
  allergen: { maxWidth: 72, alignItems: 'center', gap: 8 },
  notStarted: { opacity: 0.5 },
  name: { ...text.regular.sm, textAlign: 'center', color: colors.brandPrimary },
})
