/*
 * Lays out text about a food: pictures across the full width, then an optional heading and the
 * children in a padded block. FoodDetailContent is the bare layout, to be placed inside another
 * page; FoodDetailPage hands the same props to it within a ScrollView under a HeaderTray.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { HeaderTray } from '@/common/babies'
import type { ImageSizes } from '@/model/records'
import { getColor, Image, Text, tw } from '@/ui'

type Picture = { sizes?: Partial<ImageSizes> }

interface FoodDetailContentProps {
  heading?: string
  images?: readonly Picture[]
  imageSize?: keyof ImageSizes
  imageAspectRatio?: number
  children: ReactNode
}

/** Text about a food: pictures, a heading and whatever follows. */
export const FoodDetailContent = (props: FoodDetailContentProps) => {
  const { heading = '', images = [], imageSize = 'lg', imageAspectRatio = 1.5, children } = props
  // An empty array adds nothing in flatMap, so a picture without the wanted size is dropped: of
  // two pictures where one lacks "lg", one address remains. No other size is tried in its place.
  const addresses = images.flatMap(({ sizes }) => sizes?.[imageSize] || [])
  return (
    <>
      {addresses.map((uri) => (
        <Image key={uri} uri={uri} style={{ width: '100%', aspectRatio: imageAspectRatio }} />
      ))}
      <View style={styles.content}>
        {heading ? (
          <Text text={heading} accessibilityRole="header" style={tw('font-sofia-bold text-lg text-primary')} />
        ) : null}
        {children}
      </View>
    </>
  )
}

/** The same as a page of its own. */
export const FoodDetailPage = (props: FoodDetailContentProps) => (
  <View style={styles.page}>
    <HeaderTray />
    <ScrollView>
      <FoodDetailContent {...props} />
    </ScrollView>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 200, backgroundColor: getColor('gray-100') },
  content: { paddingHorizontal: 16, paddingVertical: 32 },
})
