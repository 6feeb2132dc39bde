import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Reachable } from '../stack/Reachable'
import { aeroTheme } from '../tokens'
import { AeroSkeletonView } from './AeroSkeletonView'

/** A pulsing box that is as large as its unseen children, so that nothing moves when they show. */
export const SkeletonOf = ({ borderRadius, children }: { borderRadius: number; children: ReactNode }) => (
  <View>
    <View style={styles.unseen}>
      <Reachable isReachable={false}>{children}</Reachable>
    </View>
    <View style={StyleSheet.absoluteFill}>
      <AeroSkeletonView
        height="100%"
        borderRadius={borderRadius}
        backgroundColor={aeroTheme.colors.backgroundTertiary}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({ unseen: { opacity: 0 } })
