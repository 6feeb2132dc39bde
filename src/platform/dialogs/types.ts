export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void }

export type AlertRequest = {
  title: string
  message?: string
  /** Without any, one "OK" button. */
  buttons?: AlertButton[]
  /** False: only a button closes it. */
  cancelable?: boolean
}

export type ShareRequest = { title?: string; message: string; url?: string }
export type ShareOutcome = 'shared' | 'dismissed'
