/*
 * Asks the service whether the installed version is outdated and, if so, points the user to the
 * store. A critical update brings a dialog that can't be dismissed, a lesser one a passing toast.
 */
import { createAsyncThunk } from '@reduxjs/toolkit'
import { alert, openLink, platformName, settings, storeVersion } from '@/platform'
import { CustomToast } from '@/ui'

/** Asked without the parent's token: the answer concerns the app, not the account. */
export const checkVersion = createAsyncThunk('version/check', async () => {
  const { currentVersion, storeUrl } = await storeVersion()
  // Without a store address there would be nothing to open, so the service isn't even asked.
  if (!storeUrl) return
  // The leading slash makes the path absolute: only the origin of the base URL is used.
  const address = new URL(`/v1/app/${platformName}/versions/${currentVersion}/check`, settings.AWS_API_BASE_URL)
  const answer = (await (await fetch(address)).json()) as { criticalUpdate?: boolean; updateAvailable?: boolean }
  const openStore = () => void openLink(storeUrl)
  // Tested first, so an answer with both flags set shows the dialog alone.
  if (answer.criticalUpdate) {
    alert({
      title: 'Update Required',
      message: 'A critical update is required to continue using the app.',
      buttons: [{ text: 'Update Now', onPress: openStore }],
      cancelable: false,
    })
  } else if (answer.updateAvailable) {
    CustomToast.show({
      type: 'info',
      text1: 'Update Available',
      text2: 'A new version of the app is available.',
      visibilityTime: 10_000,
      onPress: openStore,
    })
  }
})
