/*
 * Shows the text component in three ways: once per named variant, as runs nested in one paragraph,
 * and once per size of the semibold theme style.
 */
import { Text } from '@/ui/text'
import { type AeroTextSize, aeroTheme, type TextVariant } from '@/ui/tokens'
import { Sample } from '../Sample'

const variants: TextVariant[] = [
  'largeTitleEmphasized',
  'title1',
  'title2Emphasized',
  'title3Emphasized',
  'subhead',
  'body',
  'bodyEmphasized',
  'footnote',
]
/**
 * Used as keys into `aeroTheme.text.semibold`, from largest to smallest.
 */
const sizes: AeroTextSize[] = ['4xl', '3xl', '2xl', 'xl', 'lg', 'base', 'sm', 'xs']

/**
 * The runs stay on one line of JSX because the spaces between them count there; a line break would
 * drop them.
 */
export const TextPage = () => (
  <>
    <Sample name="Text, variant">
      {variants.map((variant) => (
        <Text key={variant} variant={variant} tx="home.recommendedForYou" />
      ))}
    </Sample>
    <Sample name="Text, runs">
      <Text variant="body">
        <Text tx="common.lastTried" /> <Text weight="bold" text="12" /> <Text tx="common.today" onPress={() => {}} />
      </Text>
    </Sample>
    <Sample name="aeroTheme.text.semibold">
      {sizes.map((size) => (
        <Text
          key={size}
          tx="common.quickLinksFavorites"
          style={[aeroTheme.text.semibold[size], { color: aeroTheme.colors.textDarker }]}
        />
      ))}
    </Sample>
  </>
)
