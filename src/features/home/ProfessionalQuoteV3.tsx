/*
 * Draws a card with a quotation, its author and a picture of foods behind them. The layers follow
 * the order in the card: first the picture, then a gradient that covers it, then the text and the
 * author. The gradient is solid white over the first 80% of the width and fades out to the right
 * edge, so the picture shows through only in the last fifth.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import type { SkillQuote } from '@/core/rest'
import { getImageUrl, type PictureSource } from '@/model/records'
import { capitalizeFirstLetter } from '@/model/texts'
import { aeroTheme, Image, imageRegistry, Text, typography } from '@/ui'

/**
 * Title and avatar are optional here. A missing title becomes an empty line. One in capitals is
 * lowercased before its first letter is raised, so "CHILD DIETITIAN" turns into "Child dietitian".
 */
type Quote = Pick<SkillQuote, 'text' | 'authorName'> & { authorTitle?: string; authorAvatar?: PictureSource }

/**
 * The pair is given as a whole or left out; without it both sides get a straight double quote.
 */
type ProfessionalQuoteProps = { quote: Quote; marks?: readonly [opening: string, closing: string] }

/** Closes the home with a word of an expert. */
export const ProfessionalQuoteV3 = ({ quote, marks: [opening, closing] = ['"', '"'] }: ProfessionalQuoteProps) =>
  quote.text && (
    <View style={styles.card}>
      <Image source={imageRegistry.professionalQuoteFoodsBg} style={[StyleSheet.absoluteFill, styles.foods]} />
      <LinearGradient
        colors={['#FFFFFF', '#FFFFFF', '#FFFFFF00']}
        locations={[0, 0.8, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Text text={`${opening}${quote.text}${closing}`} style={styles.text} />
      <View style={styles.author}>
        <Image uri={getImageUrl(quote.authorAvatar, '?w=96&h=96')} style={styles.avatar} />
        <View style={styles.about}>
          <Text text={quote.authorName} style={styles.name} />
          <Text text={capitalizeFirstLetter((quote.authorTitle ?? '').toLowerCase())} style={styles.profession} />
        </View>
      </View>
    </View>
  )

const { colors, text } = aeroTheme

/**
 * The right padding of 64 keeps the text off most of the strip where the picture shows, and
 * overflow cuts the picture and the gradient to the round corners.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 256,
    marginHorizontal: 20,
    justifyContent: 'space-between',
    gap: 24,
    padding: 24,
    paddingRight: 64,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderPrimary,
  },
  foods: { opacity: 0.8 },
  text: {
    fontFamily: typography.secondary.normal,
    fontSize: 20,
    lineHeight: 30,
    letterSpacing: 0.5,
    color: colors.brandPrimary,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 48, height: 48, borderRadius: 24, backgroundColor: colors.backgroundTertiary },
  about: { flex: 1 },
  name: { ...text.bold.base, color: colors.brandPrimary },
  profession: { ...text.regular.sm, color: colors.textLighter },
})
