import { requestReview } from 'expo-store-review'

/** Asks for stars in the store's own way, which may also be not at all. Nothing where there is no store. */
export const storeReview: (() => Promise<void>) | undefined = requestReview
