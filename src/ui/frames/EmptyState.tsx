import { StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { type LabelProps, Text } from '../text/Text'

interface EmptyStateProps {
  titleTx?: LabelProps['tx']
  subTitleTx?: LabelProps['tx']
  subTitleText?: string
  ctaTx?: LabelProps['tx']
  onCtaPress?: () => void
  /** What a press has begun still runs. */
  isCtaBusy?: boolean
  secondaryCtaTx?: LabelProps['tx']
  onSecondaryCtaPress?: () => void
}

/** What a list shows when it has nothing to show. */
export function EmptyState(props: EmptyStateProps) {
  const { titleTx, subTitleTx, subTitleText, ctaTx, onCtaPress, isCtaBusy, secondaryCtaTx, onSecondaryCtaPress } = props
  return (
    <View style={styles.column}>
      {titleTx && <Text variant="title3Emphasized" weight="bold" tx={titleTx} style={styles.title} />}
      <Text variant={titleTx ? 'body' : 'bodyEmphasized'} tx={subTitleTx} text={subTitleText} style={styles.subtitle} />
      {ctaTx && (
        <Button
          variant="outline"
          tx={ctaTx}
          onPress={onCtaPress}
          loading={isCtaBusy}
          containerStyleSx={styles.firstButton}
        />
      )}
      {secondaryCtaTx && onSecondaryCtaPress && (
        <Button
          variant="outline"
          tx={secondaryCtaTx}
          onPress={onSecondaryCtaPress}
          containerStyleSx={styles.secondButton}
        />
      )}
    </View>
  )
}

const button = { flex: 0, marginHorizontal: 60 }

const styles = StyleSheet.create({
  column: { marginTop: 60, paddingHorizontal: 20 },
  title: { fontSize: 19, textAlign: 'center', marginBottom: 8 },
  subtitle: { fontSize: 17, lineHeight: 24, textAlign: 'center' },
  firstButton: { ...button, marginTop: 20 },
  secondButton: { ...button, marginTop: 10 },
})
