/*
 * Shows a video in a modal on black, with a close button above it. Whether it is visible is up to
 * the parent: the close button, the modal's own close request and the back handler all just call
 * `onClose`. Nothing is mounted while it is hidden, so the player exists only while the modal is
 * open.
 */
import { StatusBar } from 'expo-status-bar'
import X from 'lucide-react-native/icons/x'
import { useEffect, useEffectEvent } from 'react'
import { Modal, Pressable, StyleSheet, View } from 'react-native'
import { VideoPlayer } from '@/content'
import { translate } from '@/i18n'
import type { Maybe } from '@/model/records/maybe'
import { onBack } from '@/platform'
import { useFrameWidth } from '@/ui'
import { InUse } from '@/ui/quiet'

interface VideoModalProps {
  visible: boolean
  onClose: () => void
  vimeoUrl: Maybe<string>
}

/** Plays a video over everything else. */
export function VideoModal({ visible, onClose, vimeoUrl }: VideoModalProps) {
  // Reaches the newest `onClose` without being a dependency of the effect. Parents pass a new
  // arrow function on each render, which would otherwise register the back handler anew each time.
  const close = useEffectEvent(onClose)
  // What `onBack` returns becomes the effect's cleanup, run when `visible` turns false or the
  // modal's parent unmounts it.
  useEffect(() => (visible ? onBack(close) : undefined), [visible])
  return visible ? (
    <Modal
      animationType="slide"
      supportedOrientations={['portrait', 'landscape']}
      statusBarTranslucent
      onRequestClose={onClose}
    >
      <InUse />
      <StatusBar style="light" />
      <Film url={vimeoUrl} />
      <Pressable
        accessibilityRole="button"
        aria-label={translate('spoken.close')}
        hitSlop={15}
        onPress={onClose}
        style={styles.close}
      >
        <X size={32} color="#FFFFFF" />
      </Pressable>
    </Modal>
  ) : null
}

/**
 * Sizes the player from the frame width alone: a width of 400 gives a player of 360 by 220.
 */
function Film({ url }: { url: Maybe<string> }) {
  const width = useFrameWidth()
  return (
    <View style={styles.page}>
      <VideoPlayer url={url} width={0.9 * width} height={0.55 * width} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
  close: {
    position: 'absolute',
    top: 60,
    right: 20,
    padding: 6,
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
})
