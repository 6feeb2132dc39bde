import type { AppStore } from './state'

let current: AppStore | undefined

export const provideStore = (created: AppStore) => {
  current = created
}

function theStore(): AppStore {
  if (!current) throw new Error('The store is used before the app created it')
  return current
}

/** The app's one store, for code outside components. It exists from the first load of the root module on. */
export const store: Pick<AppStore, 'getState' | 'dispatch' | 'subscribe'> = {
  getState: () => theStore().getState(),
  dispatch: ((action: Parameters<AppStore['dispatch']>[0]) => theStore().dispatch(action)) as AppStore['dispatch'],
  subscribe: (listener) => theStore().subscribe(listener),
}
