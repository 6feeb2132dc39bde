import Pencil from 'lucide-react-native/icons/pencil'
import Trash from 'lucide-react-native/icons/trash-2'
import { Pressable, StyleSheet } from 'react-native'
import { translate } from '@/i18n'
import { aeroTheme } from '../tokens/aero'

const { colors } = aeroTheme

interface RightActionsProps<Entry> {
  entry: Entry
  /** The entry's name, for those who can't see it beside the buttons. */
  name: string
  onEdit: (entry: Entry) => void
  onDelete: (entry: Entry) => void
  /** Of each button. */
  width?: number
}

/** What a row of the parent's own entries shows when it is swiped aside. */
export const RightActions = <Entry,>(props: RightActionsProps<Entry>) => {
  const { entry, name, onEdit, onDelete, width = 60 } = props
  const button = (act: 'edit' | 'delete', Icon: typeof Pencil, backgroundColor: string, onPress: typeof onEdit) => (
    <Pressable
      accessibilityRole="button"
      aria-label={translate(`spoken.${act}`, { name })}
      onPress={() => onPress(entry)}
      style={({ pressed }) => [styles.button, { width, backgroundColor, opacity: pressed ? 0.8 : 1 }]}
    >
      <Icon size={20} color="#FFFFFF" />
    </Pressable>
  )
  return (
    <>
      {button('edit', Pencil, colors.brandPrimary, onEdit)}
      {button('delete', Trash, colors.errorPrimary, onDelete)}
    </>
  )
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } })
