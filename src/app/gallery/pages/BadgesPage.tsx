import { StyleSheet, View } from 'react-native'
import { AeroStatusBadgeComponent, StatusBadge } from '@/ui/badges'
import { Sample } from '../Sample'

const marks = ['tried', 'allergen', 'babyAllergic', 'highRisk', 'new'] as const
const kinds = ['done', 'in-progress', 'reported', 'not-started'] as const

export const BadgesPage = () => (
  <>
    {(['sm', 'md'] as const).map((size) => (
      <Sample key={size} name={`AeroStatusBadgeComponent, ${size}`}>
        <View style={styles.row}>
          {marks.map((status) => (
            <AeroStatusBadgeComponent key={status} status={status} size={size} withText />
          ))}
        </View>
        <View style={styles.row}>
          {marks.map((status) => (
            <AeroStatusBadgeComponent key={status} status={status} size={size} />
          ))}
        </View>
      </Sample>
    ))}
    {(['medium', 'small'] as const).map((size) => (
      <Sample key={size} name={`StatusBadge, ${size}`}>
        <View style={styles.row}>
          {kinds.map((status) => (
            <StatusBadge key={status} status={status} size={size} />
          ))}
        </View>
      </Sample>
    ))}
  </>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
