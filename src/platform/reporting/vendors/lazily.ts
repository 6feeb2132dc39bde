import { whenIdle } from '../../whenIdle'

/**
 * A vendor's client, loaded when it is first called and never while a screen is being drawn.
 * Calls made until then wait for it and keep their order.
 */
export function lazily<Client>(load: () => Promise<Client>) {
  let loading: Promise<Client> | undefined
  const client = () => {
    loading ??= new Promise<void>(whenIdle).then(load)
    return loading
  }
  const send = (call: (client: Client) => unknown): void => {
    client()
      .then(call)
      .catch(() => {
        // Whoever starts the client reports why it can't be had; a lost event is nothing a parent should notice.
      })
  }
  return { client, send }
}
