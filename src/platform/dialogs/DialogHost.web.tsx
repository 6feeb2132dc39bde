/*
 * Draws the alerts and share requests that wait in a queue outside React. The host subscribes to
 * that queue and gives each open dialog its own component, both kinds sharing one frame and one
 * button. An answer first takes the dialog out of the queue by its id, and then runs the button's
 * handler or settles the share request. The frame never closes itself, so the queue alone decides
 * what is on screen.
 */
import { type ReactNode, type Ref, type RefObject, useRef, useSyncExternalStore } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { closeDialog, type Dialog, dialogs } from './queue.web'
import type { AlertButton } from './types'
import { useModal } from './useModal.web'
import { words } from './words.web'

/**
 * Without `onEscape` the key does nothing. `first` points to the control handed to `useModal`
 * along with the frame.
 */
type FrameProps = { title: string; onEscape?: () => void; first?: RefObject<View | null>; children: ReactNode }

const DialogFrame = ({ title, onEscape, first, children }: FrameProps) => {
  const ref = useRef<HTMLDialogElement>(null)
  // The arrow calls whatever `onEscape` the render has, and bears with none being given.
  useModal(ref, () => onEscape?.(), first)
  return (
    <dialog
      ref={ref}
      aria-label={title}
      style={dialogStyle}
      onCancel={(event) => {
        // The browser would close the element while the queue still held the dialog; leaving goes
        // through `onEscape` instead.
        event.preventDefault()
        onEscape?.()
      }}
      // Browsers let a second press of Escape through; what only a button may close comes back.
      onClose={() => ref.current?.showModal()}
    >
      <View style={styles.card}>{children}</View>
    </dialog>
  )
}

/**
 * The style names of the native alert choose only the look of the label here; what a press does
 * comes from `onPress`.
 */
const DialogButton = ({ ref, text, style, onPress }: AlertButton & { ref?: Ref<View> }) => (
  <Pressable
    ref={ref}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={[styles.label, style === 'destructive' && styles.destructive, style === 'cancel' && styles.cancel]}>
      {text}
    </Text>
  </Pressable>
)

const AlertDialog = ({ id, request }: Extract<Dialog, { kind: 'alert' }>) => {
  // An alert with no buttons, or an empty list of them, still needs a way out, so it gets an "OK"
  // that only closes.
  const buttons: AlertButton[] = request.buttons?.length ? request.buttons : [{ text: 'OK' }]
  // The first button of this style counts as the cancel button; a second one would stay among the
  // others.
  const cancel = buttons.find((button) => button.style === 'cancel')
  // First wherever a question comes from, so that a habitual press never deletes.
  const others = buttons.filter((button) => button !== cancel)
  // Stays null when the alert has no cancel button.
  const cancelButton = useRef<View>(null)
  // Only a tap beside the dialog is what `cancelable` forbids: who can cancel by a button can do it by key.
  const canLeave = cancel !== undefined || request.cancelable !== false
  // Escape on an alert without a cancel button passes undefined: the dialog closes and no handler
  // runs, not even that of a lone "OK".
  const press = (button?: AlertButton) => {
    closeDialog(id)
    button?.onPress?.()
  }
  return (
    <DialogFrame title={request.title} onEscape={canLeave ? () => press(cancel) : undefined} first={cancelButton}>
      <Text accessibilityRole="header" style={styles.title}>
        {request.title}
      </Text>
      {request.message ? <Text style={styles.message}>{request.message}</Text> : null}
      <View style={styles.buttons}>
        {cancel && <DialogButton {...cancel} ref={cancelButton} onPress={() => press(cancel)} />}
        {others.map((button) => (
          <DialogButton key={button.text} {...button} onPress={() => press(button)} />
        ))}
      </View>
    </DialogFrame>
  )
}

const ShareDialog = ({ id, request, settle }: Extract<Dialog, { kind: 'share' }>) => {
  // The link goes on a line of its own below the message, and the same text is shown, mailed and
  // copied.
  const text = request.url ? `${request.message}\n${request.url}` : request.message
  // Each way out passes through here, so the dialog leaves the queue and the request gets its
  // outcome together.
  const end = (outcome: 'shared' | 'dismissed') => {
    closeDialog(id)
    settle(outcome)
  }
  return (
    <DialogFrame title={request.title ?? request.message} onEscape={() => end('dismissed')}>
      {request.title ? (
        <Text accessibilityRole="header" style={styles.title}>
          {request.title}
        </Text>
      ) : null}
      <Text selectable style={styles.message}>
        {text}
      </Text>
      <View style={styles.buttons}>
        <DialogButton text={words().close} onPress={() => end('dismissed')} style="cancel" />
        <DialogButton
          text={words().mail}
          onPress={() => {
            // Encoding keeps a "&" or a line break in the text from ending or breaking the body:
            // they become "%26" and "%0A".
            window.location.assign(
              `mailto:?subject=${encodeURIComponent(request.title ?? '')}&body=${encodeURIComponent(text)}`,
            )
            // Counts as shared once the mail address is opened; whether a mail is sent cannot be
            // known here.
            end('shared')
          }}
        />
        <DialogButton
          text={words().copy}
          onPress={() => void navigator.clipboard.writeText(text).then(() => end('shared'))}
        />
      </View>
    </DialogFrame>
  )
}

export const DialogHost = () => {
  // React compares snapshots by identity, so `get` has to return the same list until the queue
  // changes.
  const open = useSyncExternalStore(dialogs.subscribe, dialogs.get)
  return open.map((dialog) =>
    dialog.kind === 'alert' ? <AlertDialog key={dialog.id} {...dialog} /> : <ShareDialog key={dialog.id} {...dialog} />,
  )
}

const dialogStyle = { border: 0, padding: 0, background: 'transparent', margin: 'auto', maxWidth: 320, width: '86%' }

const styles = StyleSheet.create({
  card: { backgroundColor: '#FFFFFF', borderRadius: 20, padding: 20, gap: 10 },
  title: { fontFamily: 'SofiaPro-Bold', fontSize: 18, lineHeight: 24, color: '#30384D', textAlign: 'center' },
  message: { fontFamily: 'SofiaPro-Regular', fontSize: 15, lineHeight: 21, color: '#53586A', textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 8 },
  button: {
    minHeight: 44,
    minWidth: 88,
    flexGrow: 1,
    borderRadius: 16,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F4F2F1',
  },
  pressed: { opacity: 0.7 },
  label: { fontFamily: 'SofiaPro-SemiBold', fontSize: 15, color: '#30384D' },
  destructive: { color: '#9D3F21' },
  cancel: { fontFamily: 'SofiaPro-Medium', color: '#53586A' },
})
