import { useRoute } from '@react-navigation/native'
import { getNextScreen, selectDoctorOrder } from '@/common/questionnaire'
import { useNavigation } from '@/core/navigation'
import { useAppSelector } from '@/core/store'

/** From a screen that asks nothing to the one that follows. */
export function useGoOn(): () => void {
  const { navigate } = useNavigation()
  const route = useRoute().name
  const order = useAppSelector(selectDoctorOrder)
  return () => navigate(getNextScreen(route, order))
}
