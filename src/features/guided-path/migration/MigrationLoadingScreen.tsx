import { useEffect } from 'react'
import type { MigrationParams, MigrationTarget } from '@/common/migration/useMigrationEligibility'
import { goBack, Routes, resetRoot, useParams } from '@/core/navigation'
import { migrationApi } from '@/core/rest'
import { isLoggedInSelector } from '@/core/session'
import { selectActiveBabyId, store } from '@/core/store'
import { translate, useLanguage } from '@/i18n'
import { CustomToast } from '@/ui'
import { whenQuiet } from '@/ui/quiet'
import { WaitingView } from '../WaitingView'
import { refreshExperience } from './refreshExperience'

/** Time to read what is happening, once the data is there. */
const PAUSE = 3000
const GIVE_UP = 30_000

/** The baby form lies on the profile, so that leaving it leads there. */
const babyForm = {
  routes: [
    {
      name: Routes.profile,
      state: { routes: [{ name: Routes.profileTab }, { name: Routes.babyCreate, params: { mode: 'create' } }] },
    },
  ],
}

const landOn = (target: MigrationTarget) =>
  resetRoot({ routes: [{ name: Routes.tabs, state: target === 'babyCreate' ? babyForm : undefined }] })

/** Goes on when the screen has been left: a move that the service has made late still shows, once nobody is writing. */
async function move({ migrationType, navigateToAfterMigration = 'home' }: MigrationParams, isShown: () => boolean) {
  const { migrateBabies, rollbackBabies } = migrationApi.endpoints
  await (migrationType === 'toNew'
    ? store.dispatch(migrateBabies.initiate({ canNotRollback: navigateToAfterMigration === 'babyCreate' })).unwrap()
    : store.dispatch(rollbackBabies.initiate()).unwrap())
  await refreshExperience(store.dispatch, selectActiveBabyId(store.getState()))
  await new Promise((resolve) => setTimeout(resolve, PAUSE))
  const isLoggedIn = () => isLoggedInSelector(store.getState())
  if (isShown() || (await whenQuiet(isLoggedIn))) landOn(navigateToAfterMigration)
}

/** Moves the account's babies to the other experience, then starts the tabs anew. */
export const MigrationLoadingScreen = () => {
  const params = useParams(Routes.migrationLoading)
  useLanguage()

  useEffect(() => {
    let isShown = true
    const leave = () => {
      if (!isShown) return
      isShown = false
      CustomToast.show({ type: 'error', text2: translate('error.PleaseTryAgainOrEmailForSupport') })
      goBack()
    }
    const timer = setTimeout(leave, GIVE_UP)
    move(params, () => isShown).catch(leave)
    return () => {
      isShown = false
      clearTimeout(timer)
    }
  }, [params])

  const isToNew = params.migrationType === 'toNew'
  return <WaitingView text={translate(`tastara.migration.loading.${isToNew ? 'toNew' : 'toOld'}`)} />
}
