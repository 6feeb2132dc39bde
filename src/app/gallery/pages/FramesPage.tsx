/*
 * Shows the parts that frame a screen: headers, avatars, the modal handle, section headers, a
 * collapsible item and a two-page slider. Apart from `Pages`, which keeps its own state, the
 * samples are static and their handlers do nothing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BabyProfileIcon } from '@/common/babies'
import { translate } from '@/i18n'
import { AVATARS } from '@/model/babies'
import { AeroButton } from '@/ui/buttons'
import { CollapsibleProfileItem, Header, ModalHandle, SectionHeader, TwoPages } from '@/ui/frames'
import { Text } from '@/ui/text'
import { colors } from '@/ui/tokens'
import { Sample } from '../Sample'

/**
 * The border makes the bounds of a header visible.
 */
const frame = { borderWidth: 1, borderColor: colors.separator }

/**
 * The headers stand in the middle of a page, so the empty `safeAreaEdges` asks for no inset.
 * Avatars name their field `color` while the icon's item wants `colour`, hence the renaming; the
 * last icon is given no item.
 */
export const FramesPage = () => (
  <>
    <Sample name="Header">
      <Header
        titleTx="pageTitle.editBabyProfile"
        leftIcon="back"
        rightIcon="search"
        safeAreaEdges={[]}
        containerStyle={frame}
      />
      <Header
        titleTx="filters.heading"
        leftIcon="cross"
        rightTx="common.save"
        safeAreaEdges={[]}
        containerStyle={frame}
      />
      <Header
        titleTx="common.article"
        titleMode="flex"
        leftTx="common.cancel"
        safeAreaEdges={[]}
        containerStyle={frame}
      />
    </Sample>
    <Sample name="BabyProfileIcon">
      <View style={styles.babies}>
        {AVATARS.map(({ icon, color }) => (
          <BabyProfileIcon key={icon} item={{ icon, colour: color }} />
        ))}
        <BabyProfileIcon size={36} />
      </View>
    </Sample>
    <Sample name="ModalHandle">
      <ModalHandle />
    </Sample>
    <Sample name="SectionHeader">
      <SectionHeader sectionTitle={translate('home.recommendedForYou')} onPress={() => {}} />
      <SectionHeader type="secondary" sectionTitle={translate('explore.popularSearches')} onPress={() => {}} />
      <SectionHeader type="secondary" sectionTitle={translate('explore.topics')} showViewAll={false} />
    </Sample>
    <Sample name="CollapsibleProfileItem">
      <CollapsibleProfileItem
        title={translate('reactions.reactions')}
        subtitle={translate('reactions.foodReactionsV2')}
      >
        <Text tx="reactions.description" />
      </CollapsibleProfileItem>
      <CollapsibleProfileItem title={translate('common.ingredients')} disabled />
    </Sample>
    <Sample name="TwoPages">
      <Pages />
    </Sample>
  </>
)

/**
 * A component of its own, so that switching pages renders this sample again and not the whole
 * gallery page.
 */
function Pages() {
  const [isSecondShown, setSecondShown] = useState(false)
  // The children are the first and the second page, in that order. `TwoPages` is controlled:
  // `onBack` and the second button both only set the flag to false, and the new prop brings the
  // first page back.
  return (
    <View style={styles.pages}>
      <TwoPages isSecondShown={isSecondShown} onBack={() => setSecondShown(false)}>
        <AeroButton text={translate('recipes.lists')} onPress={() => setSecondShown(true)} />
        <AeroButton variant="secondary" text={translate('spoken.back')} onPress={() => setSecondShown(false)} />
      </TwoPages>
    </View>
  )
}

/**
 * The negative margin widens the slider by 16 on either side, past its parent's content box.
 */
const styles = StyleSheet.create({
  babies: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pages: { height: 60, marginHorizontal: -16 },
})
