import { View } from 'react-native'

export const HomeHeader = ({ hideContent }: { hideContent: boolean }) => (
  <View style={{ height: hideContent ? 24 : 90, backgroundColor: '#30384D' }} />
)
