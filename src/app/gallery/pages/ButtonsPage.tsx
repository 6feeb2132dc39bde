/*
 * Shows the three button components side by side in their variants and in disabled and loading
 * states. They take their label in different ways: `AeroButton` gets translated text, `Button` a
 * translation key in `tx`, and `TwButton` its children. No state is kept, so pressing a sample
 * changes nothing on the page.
 */
import Plus from 'lucide-react-native/icons/plus'
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { AeroButton, Button, TwButton } from '@/ui/buttons'
import { colors } from '@/ui/tokens'
import { Sample } from '../Sample'

/**
 * One shared handler without effect, for samples that should be pressable.
 */
const press = () => {}

/**
 * Icons are passed differently too: `leftIcon` takes a finished element, with size and colour set
 * here, while `icon` takes the component itself and leaves the rendering to `Button`.
 */
export const ButtonsPage = () => (
  <>
    <Sample name="AeroButton">
      <AeroButton text={translate('common.continueLogin')} onPress={press} />
      <AeroButton text={translate('common.exploreFoods')} variant="secondary" onPress={press} />
      <AeroButton text={translate('common.cancel')} variant="tertiary" onPress={press} />
      <AeroButton text={translate('common.logRecipe')} leftIcon={<Plus size={20} color="#FFFFFF" />} onPress={press} />
      <View style={styles.pair}>
        <AeroButton text={translate('common.save')} disabled containerStyle={styles.half} />
        <AeroButton text={translate('common.save')} loading containerStyle={styles.half} />
      </View>
      <View style={styles.pair}>
        <AeroButton text={translate('common.cancel')} variant="secondary" containerStyle={styles.half} />
        <AeroButton text={translate('common.confirm')} containerStyle={styles.half} />
      </View>
    </Sample>
    <Sample name="Button">
      {(['primary', 'secondary', 'tertiary', 'outline', 'link'] as const).map((variant) => (
        <Button key={variant} tx="common.addBabyProfile" variant={variant} onPress={press} />
      ))}
      <Button tx="common.logRecipe" icon={Plus} variant="outline" onPress={press} />
      <View style={styles.pair}>
        <Button tx="common.save" disabled />
        <Button tx="common.save" loading />
      </View>
    </Sample>
    <Sample name="TwButton">
      <View>
        {(['primary', 'outline', 'outline-light', 'light'] as const).map((variant) => (
          <TwButton key={variant} variant={variant} onPress={press}>
            {translate('common.resetPassword')}
          </TwButton>
        ))}
        <View style={styles.dark}>
          <TwButton variant="white" onPress={press}>
            {translate('common.gotIt')}
          </TwButton>
        </View>
        <View style={styles.pair}>
          <TwButton variant="primary" size="sm" onPress={press}>
            {translate('common.yes')}
          </TwButton>
          <TwButton variant="outline" size="sm" disabled>
            {translate('common.no')}
          </TwButton>
        </View>
      </View>
    </Sample>
  </>
)

/**
 * `half` makes two buttons share a row equally: in 300 points, less the gap of 12, they get 144
 * each. `dark` puts a coloured ground behind the white variant, which would not stand out on a
 * light page; its `paddingBottom` overrides `padding` on that side.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, paddingHorizontal: 12 },
  dark: { backgroundColor: colors.palette.accent100, padding: 16, paddingBottom: 8, borderRadius: 16, marginBottom: 8 },
})
