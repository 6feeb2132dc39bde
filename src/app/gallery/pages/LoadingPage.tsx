/*
 * Shows spinners and skeleton placeholders. Skeletons are given explicit sizes, except for
 * `SkeletonOf`, which wraps a child in place of a width and height.
 */
import { StyleSheet, View } from 'react-native'
import { AeroSkeletonView, FullScreenLoadingIndicator, Loading, SkeletonOf } from '@/ui/loading'
import { Text } from '@/ui/text'
import { aeroTheme } from '@/ui/tokens'
import { Sample } from '../Sample'

const { backgroundSecondary, backgroundTertiary } = aeroTheme.colors

/**
 * The first skeleton row mimics an avatar with two lines: a radius of 99 on a 60 point square
 * gives a circle, and the 60% is taken from the column beside it.
 */
export const LoadingPage = () => (
  <>
    <Sample name="Loading">
      <View style={styles.row}>
        <Loading />
        <Loading size="large" />
      </View>
    </Sample>
    <Sample name="FullScreenLoadingIndicator">
      <View style={styles.screen}>
        <FullScreenLoadingIndicator />
      </View>
    </Sample>
    <Sample name="AeroSkeletonView">
      <View style={styles.row}>
        <AeroSkeletonView width={60} height={60} borderRadius={99} backgroundColor={backgroundTertiary} />
        <View style={styles.lines}>
          <AeroSkeletonView height={20} borderRadius={8} backgroundColor={backgroundTertiary} />
          <AeroSkeletonView width="60%" height={16} borderRadius={8} backgroundColor={backgroundTertiary} />
        </View>
      </View>
      <AeroSkeletonView height={160} borderRadius={16} backgroundColor={backgroundSecondary} />
    </Sample>
    <Sample name="SkeletonOf">
      <SkeletonOf borderRadius={8}>
        <Text text="As large as this text" />
      </SkeletonOf>
    </Sample>
  </>
)

/**
 * `screen` confines the full-screen indicator to 200 points, and `overflow` clips it at the
 * rounded corners. `lines` takes the width left beside the circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  lines: { flex: 1, gap: 8 },
  screen: { height: 200, borderRadius: 16, overflow: 'hidden' },
})
