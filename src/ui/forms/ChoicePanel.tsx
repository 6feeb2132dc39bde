import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { TwButton } from '../buttons/TwButton'
import { tw } from '../styling/tw'
import { Text } from '../text/Text'

interface ChoicePanelProps {
  title?: string
  button: string
  onClose: () => void
  children: ReactNode
}

/** The panel on which the values of a field are chosen: a title, the rows and the button that ends the choice. */
export const ChoicePanel = ({ title, button, onClose, children }: ChoicePanelProps) => (
  <View style={tw('flex-1 bg-white')}>
    {title ? (
      <View style={tw('w-full bg-gray-300 rounded-xl px-4 py-3')}>
        <Text accessibilityRole="header" style={tw('font-sofia-medium text-normal text-white')}>
          {title}
        </Text>
      </View>
    ) : null}
    <ScrollView showsVerticalScrollIndicator={false} style={tw('flex-1')} contentContainerStyle={tw('py-2')}>
      {children}
    </ScrollView>
    <View style={tw('pt-2')}>
      <TwButton variant="primary" onPress={onClose}>
        {button}
      </TwButton>
    </View>
  </View>
)
