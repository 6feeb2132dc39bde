import type { Page } from '@playwright/test'

/** Whether a text stands anywhere that others at this computer can read. */
export const isStored = (page: Page, text: string) =>
  page.evaluate(
    (wanted) =>
      new Promise<boolean>((resolve) => {
        const opening = indexedDB.open('morsella')
        opening.onsuccess = () => {
          const all = opening.result.transaction('state').objectStore('state').getAll()
          all.onsuccess = () => {
            opening.result.close()
            resolve([...Object.values(localStorage), ...all.result].some((stored) => stored.includes(wanted)))
          }
        }
      }),
    text,
  )
