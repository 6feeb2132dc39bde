import { captureException } from './crashReporting'

/** For steps beside the actual work, such as telling a vendor: a failure is reported, answers false and stops nothing. */
export async function attempt(step: () => unknown): Promise<boolean> {
  try {
    await step()
    return true
  } catch (error) {
    captureException(error)
    return false
  }
}
