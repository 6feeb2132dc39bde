import type { ComponentType } from 'react'

export type EventProperties = Record<string, unknown>
export type AttributeValue = string | number | boolean | string[]

/** Counts what parents do, by events in words and a profile of each parent. */
export type EventAnalytics = {
  start(): Promise<void>
  identify(id: string): Promise<void>
  track(event: string, properties?: EventProperties): void
  people: {
    set(properties: EventProperties): void
    /** Later calls with the same name change nothing. */
    setOnce(name: string, value: unknown): void
    increment(name: string, amount: number): void
  }
}

/** Follows how the product is used, by events in snake case and properties of persons. */
export type ProductAnalytics = {
  start(): Promise<void>
  identify(id: string, properties: EventProperties): void
  capture(event: string, properties?: EventProperties): void
  setPersonProperties(properties: EventProperties): void
  /** Later events are anonymous until the next identification. */
  reset(): void
}

/** Sends parents messages and push notifications, started by their events and attributes. */
export type Messaging = {
  changeUser(id: string): void
  setEmail(email: string): void
  setFirstName(name: string): void
  /** No value removes the attribute. */
  setCustomUserAttribute(name: string, value: AttributeValue | null): void
  incrementCustomUserAttribute(name: string, amount?: number): void
  logCustomEvent(event: string, properties?: EventProperties): void
  requestPushPermission(): void
  /** The link of the push notification that opened the app. */
  getLaunchLink(): Promise<string | undefined>
}

export type ScreenRecording = {
  start(): void
  sendEvent(event: string): void
}

/** Finds out which campaign led to an installation. */
export type Attribution = {
  start(mayTrack: boolean): Promise<void>
  setCustomerUserId(id: string): void
}

export type TrackingAnswer = { granted: boolean }

/** The platform's question whether the app may track across apps. */
export type TrackingPermission = {
  get(): Promise<TrackingAnswer>
  request(): Promise<TrackingAnswer>
}

export type TagValue = string | number | boolean | null | undefined

export type CrashEvent = {
  message?: string
  level?: string
  tags?: Record<string, unknown>
}

export type CrashFilters = {
  keepsBreadcrumb(category?: string): boolean
  /** The event as it may leave the device, or null when it may not. */
  filterEvent(event: CrashEvent, cause: unknown): CrashEvent | null
}

export type CrashDetails = {
  tags?: Record<string, TagValue>
  contexts?: Record<string, EventProperties>
}

export type CrashReporting = {
  start(filters: CrashFilters): void
  captureException(error: unknown, details?: CrashDetails): void
  captureWarning(message: string, details?: CrashDetails): void
  setUser(user: { id?: string; email?: string }): void
  /** The root component with the service's own wrapper around it. */
  wrap<Props extends Record<string, unknown>>(root: ComponentType<Props>): ComponentType<Props>
  /** Lets every report carry the screen that was open. */
  registerNavigation(container: unknown): void
}

export type Reporting = {
  eventAnalytics: EventAnalytics
  productAnalytics: ProductAnalytics
  messaging: Messaging
  screenRecording: ScreenRecording
  attribution: Attribution
  crashReporting: CrashReporting
}
