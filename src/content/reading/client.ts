import type { OperationVariables, TypedDocumentNode } from '@apollo/client'

type Store = typeof import('./store')

/** Names a document of the store, which isn't loaded yet when a screen asks. */
export type Choice<Answer, Variables> = (documents: Store['documents']) => TypedDocumentNode<Answer, Variables>

let opened: Store | undefined
let opening: Promise<Store> | undefined

/** The GraphQL client and its documents are large; they load with the first text that is read. */
export function openStore(): Promise<Store> {
  opening ??= import('./store').then(
    (store) => {
      opened = store
      return store
    },
    (error) => {
      opening = undefined
      throw error
    },
  )
  return opening
}

/** The store, once something has been read. */
export const openedStore = () => opened

/** Reads records once. Screens watch them with the hooks beside it. */
export const contentClient = {
  /** Answers what came, also when the store could not read parts of it; a failed request rejects. */
  async query<Answer, Variables extends OperationVariables>(
    choose: Choice<Answer, Variables>,
    variables: Variables,
    { fetchPolicy }: { fetchPolicy?: 'cache-first' | 'network-only' } = {},
  ): Promise<Answer | undefined> {
    const store = await openStore()
    return store.ask({ query: choose(store.documents), variables }, fetchPolicy)
  },
}
