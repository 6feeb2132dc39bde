/*
 * Draws a labelled swatch for each entry of the two colour tables, so new tokens appear without a
 * change here.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/text'
import { aeroTheme, colors } from '@/ui/tokens'
import { Sample } from '../Sample'

const tables = { 'colors.palette': colors.palette, 'aeroTheme.colors': aeroTheme.colors }

/**
 * Returns an array, hence the key on `Sample`.
 */
export const ColoursPage = () =>
  Object.entries(tables).map(([name, table]) => (
    <Sample key={name} name={name}>
      <View style={styles.swatches}>
        {Object.entries(table).map(([key, color]) => (
          <View key={key} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor: color }]} />
            <Text size="xs" text={key} />
          </View>
        ))}
      </View>
    </Sample>
  ))

/**
 * Only `rowGap` is set: a column gap would push two 50% swatches past the full width.
 */
const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  swatch: { width: '50%', paddingRight: 8, gap: 4 },
  color: { height: 48, borderRadius: 12, borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.06)' },
})
