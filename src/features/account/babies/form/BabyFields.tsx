/*
 * Lays out the avatar row, the name field and the date field for a form that lives elsewhere. It
 * holds no state: values come in through props, and each edit goes out through onChange as a field
 * name with its new value.
 */
import { StyleSheet, View } from 'react-native'
import { translate } from '@/i18n'
import { birthDateBounds } from '@/model/babies'
import { aeroTheme, Text } from '@/ui'
import { TextField } from '../../forms/TextField'
import { AvatarCarousel } from './AvatarCarousel'
import { DateInput } from './DateInput'

/**
 * The birth date is the one optional field, since it can be unset until a date is chosen.
 */
export type BabyValues = { name: string; dob?: Date; icon: string; colour: string }

interface BabyFieldsProps {
  values: BabyValues
  /**
   * The type parameter ties the value to its field, so passing a string for dob does not compile.
   */
  onChange<Field extends keyof BabyValues>(field: Field, value: BabyValues[Field]): void
  onLeaveName?: () => void
}

/** Avatar, name and birth date: what a parent says about a baby when adding and when editing it. */
export const BabyFields = ({ values, onChange, onLeaveName }: BabyFieldsProps) => (
  <>
    <View style={styles.avatars}>
      <AvatarCarousel
        initialValue={values.icon}
        onUpdate={({ icon, colour }) => {
          // One press makes two changes in a row. The owner must apply the second on top of the
          // first, or the icon and its colour would no longer belong together.
          onChange('icon', icon)
          onChange('colour', colour)
        }}
      />
    </View>
    <Text text={translate('babyCreateScreen.avatarSelect')} style={styles.caption} />
    <View style={styles.fields}>
      <TextField
        label={translate('babyCreateScreen.name.label')}
        placeholder={translate('babyCreateScreen.name.placeholder')}
        autoCapitalize="none"
        autoComplete="given-name"
        autoCorrect={false}
        value={values.name}
        onChangeText={(name) => onChange('name', name)}
        onBlur={onLeaveName}
      />
      <DateInput
        label={translate('babyCreateScreen.birthday')}
        value={values.dob}
        onConfirm={(dob) => onChange('dob', dob)}
        {...birthDateBounds()}
      />
    </View>
  </>
)

const styles = StyleSheet.create({
  // The row reaches to the edges of the screen.
  avatars: { marginHorizontal: -20 },
  caption: { ...aeroTheme.text.regular.sm, color: aeroTheme.colors.textLighter, textAlign: 'center' },
  fields: { gap: 24, marginTop: 24 },
})
