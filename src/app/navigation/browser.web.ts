import { getActionFromState } from '@react-navigation/native'
import { useEffect, useLayoutEffect } from 'react'
import { forgetPages } from '@/core/navigation/forgetPages'
import { goBack, navigationRef } from '@/core/navigation/navigate'
import { pathOfAppLink } from '@/platform'
import { linking } from './addresses'

/** In a browser the container follows only the page's own address, so app links are followed here by the same table. */
export function followLink(url: string): void {
  const path = pathOfAppLink(url)
  const known: string[] = navigationRef.getRootState()?.routeNames ?? []
  const state = path === undefined ? undefined : linking.getStateFromPath?.(`/${path}`, linking.config)
  if (!state?.routes.every(({ name }) => known.includes(name))) return
  const action = getActionFromState(state, linking.config)
  if (action) navigationRef.dispatch(action)
  else navigationRef.resetRoot(state)
}

const openPage = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined)

/** Headings of covered pages aren't asked whether they show: the browser would style their pages for the answer. */
const headingInSight = (kind: string) =>
  [...document.querySelectorAll<HTMLElement>(`#root ${kind}:not([aria-hidden=true] *)`)].find((heading) =>
    heading.checkVisibility({ visibilityProperty: true }),
  )

/** What a page calls itself comes before what its bar says. */
const titleOfPage = () =>
  (headingInSight("[aria-level='1']") ?? headingInSight(':is(h1, [role=heading])'))?.textContent.trim()

/** A phone says where its parent has come to. Pages load when first opened, and their titles with them. */
export const useSpokenPages = (): void =>
  useEffect(() => {
    const place = document.createElement('div')
    const voice = document.createElement('div')
    voice.ariaLive = 'polite'
    place.className = 'spoken'
    // Apart from the page's own texts, among which the browser searches.
    place.attachShadow({ mode: 'closed' }).append(voice)
    // At the end of the page it would take a step of the keyboard.
    document.body.prepend(place)
    let shown = openPage()
    let timer: ReturnType<typeof setInterval> | undefined
    const nameTab = (onName?: (title: string) => void) => {
      clearInterval(timer)
      let tries = 0
      timer = setInterval(() => {
        const title = titleOfPage()
        tries += 1
        // A slow answer brings the name with it.
        if (title || tries === 50) clearInterval(timer)
        if (!title && tries < 10) return
        document.title = title ? `${title} · Morsella` : 'Morsella'
        onName?.(title ?? '')
      }, 400)
    }
    const announce = () => {
      if (openPage() === shown) return
      shown = openPage()
      nameTab((title) => {
        voice.textContent = title
      })
    }
    // The browser itself says the name of the first page.
    nameTab()
    const stop = navigationRef.addListener('state', announce)
    return () => {
      stop()
      clearInterval(timer)
      place.remove()
    }
  }, [])

/** Going back finds the keyboard where it left the page. */
export const useKeptFocus = (): void =>
  useEffect(() => {
    const places = new Map<string, HTMLElement>()
    let shown = openPage()
    const remember = ({ target }: FocusEvent) => {
      if (shown && target instanceof HTMLElement) places.set(shown, target)
    }
    const restore = () => {
      const page = openPage()
      if (page === shown) return
      shown = page
      for (const [key, place] of places) if (!place.isConnected) places.delete(key)
      if (page) places.get(page)?.focus({ preventScroll: true })
    }
    document.addEventListener('focusin', remember)
    const stop = navigationRef.addListener('state', restore)
    return () => {
      document.removeEventListener('focusin', remember)
      stop()
    }
  }, [])

const isModalOpen = () => {
  const options = navigationRef.isReady() && navigationRef.getCurrentOptions()
  return options && 'presentation' in options && options.presentation === 'transparentModal'
}

/** What a phone's parent does by pulling a modal screen down. Sheets and dialogs above it close first. */
export const useEscapeFromModals = (): void =>
  useEffect(() => {
    const leave = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && !document.querySelector('[role=dialog], dialog[open]') && isModalOpen()) goBack()
    }
    document.addEventListener('keydown', leave)
    return () => document.removeEventListener('keydown', leave)
  }, [])

/**
 * Before the sign-in no page has an address and the browser knows of none to go back to. One more entry in its history
 * stands for all of them.
 */
export const useBackBeforeSignIn = (isLoggedIn: boolean): void =>
  useEffect(() => {
    if (isLoggedIn) return
    const standIn = () => window.history.pushState(null, '')
    const follow = () => {
      if (!navigationRef.isReady() || !navigationRef.canGoBack()) return window.history.back()
      goBack()
      standIn()
    }
    standIn()
    window.addEventListener('popstate', follow)
    return () => window.removeEventListener('popstate', follow)
  }, [isLoggedIn])

/** With every sign-in and sign-out: nothing may bring another parent's screens back. */
export const useFreshHistory = (isLoggedIn: boolean): void =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: it's the change that counts
  useLayoutEffect(forgetPages, [isLoggedIn])
