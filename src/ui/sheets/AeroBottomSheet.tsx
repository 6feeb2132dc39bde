import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { type ComponentRef, type ReactNode, type RefObject, useRef } from 'react'
import {
  type DimensionValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native'
import { translate } from '@/i18n'
import { isTextLarge } from '../text/growth'
import { Text } from '../text/Text'
import { aeroTheme } from '../tokens/aero'
import { AeroBottomSheetBackdrop, UnaskedBackdrop } from './Backdrop'
import { BottomSheetModal } from './BottomSheetModal'
import { BottomSheetView, useSheetRoom } from './content'
import { MoreBelow } from './MoreBelow'
import { SheetScrollArea } from './Sheet'
import { SheetActions } from './SheetActions'
import { SheetGrip } from './SheetGrip'
import type { SheetHandle } from './types'

const { colors, text } = aeroTheme

export interface AeroBottomSheetProps {
  bottomSheetRef: RefObject<SheetHandle | null>
  title?: string
  titleStyle?: StyleProp<TextStyle>
  titleLines?: number
  /** Leads back to the step before: a chevron beside the title, also where the title has no room. */
  onBack?: () => void
  icon?: ReactNode
  iconColor?: string
  /** Drawn as it is in place of the icon in its circle. */
  customIcon?: ReactNode
  /** Drawn at the top in place of the icon in its circle. */
  customHeader?: ReactNode
  children?: ReactNode
  /** The greatest height of what scrolls; '100%' is that of the screen. */
  bodyLimit?: DimensionValue
  /** Each opens at its top, however far the one before was scrolled. */
  step?: string
  bottomSheetActions?: ReactNode
  /** As long as it waits for the answer to a report or a removal, nothing that the parent does closes it. */
  isHeld?: boolean
  /** False: a pull doesn't close it, a press beside it does. */
  enablePanDownToClose?: boolean
  /** It comes up by itself: the parent may be pressing something else. */
  isUnasked?: boolean
  onDismiss?: () => void
}

/** Below this height, and with large text, what stands still would leave no room for what scrolls. */
const SMALL = 600
/** Between the last button, or what is last, and the edge of the screen. */
const BELOW = 64

/** The ready-made sheet: icon, title, a body that scrolls, actions. */
export function AeroBottomSheet(props: AeroBottomSheetProps) {
  const { bottomSheetRef, title, icon, iconColor = colors.infoTertiary, customIcon, customHeader } = props
  const { titleStyle, titleLines, onBack, step } = props
  const { height } = useWindowDimensions()
  const { children, bodyLimit = height < 850 ? 400 : 300, bottomSheetActions, isUnasked, onDismiss } = props
  const { isLow, maxHeight, paddingBottom } = useSheetRoom()
  const isTight = maxHeight < SMALL || isTextLarge()
  const area = useRef<ComponentRef<typeof SheetScrollArea>>(null)
  const hasHeader = Boolean(customHeader || customIcon || icon)
  const back = onBack && (
    <Pressable accessibilityRole="button" aria-label={translate('spoken.back')} onPress={onBack} style={styles.back}>
      <ChevronLeft size={24} color={colors.brandPrimary} />
    </Pressable>
  )
  const end = !isTight && { paddingBottom: BELOW - paddingBottom }
  const head = !isLow && (hasHeader || title || !isTight) && (
    <View style={[styles.head, isTight && styles.scrollingHead]}>
      {(hasHeader || !isTight) && (
        <View style={styles.header}>
          {customHeader}
          {customIcon}
          {icon && !customIcon && !customHeader ? (
            <View style={[styles.circle, { backgroundColor: iconColor }]}>{icon}</View>
          ) : null}
        </View>
      )}
      {title ? (
        <View style={styles.titleRow}>
          {back}
          <Text accessibilityRole="header" numberOfLines={titleLines} text={title} style={[styles.title, titleStyle]} />
          {back && <View style={styles.back} />}
        </View>
      ) : null}
    </View>
  )

  return (
    <BottomSheetModal
      ref={bottomSheetRef}
      accessibilityLabel={title}
      handleComponent={SheetGrip}
      backdropComponent={isUnasked ? UnaskedBackdrop : AeroBottomSheetBackdrop}
      isHeld={props.isHeld}
      enablePanDownToClose={props.enablePanDownToClose}
      onDismiss={() => {
        bottomSheetRef.current?.dismiss()
        onDismiss?.()
      }}
    >
      <BottomSheetView style={[styles.content, isTight && styles.tightContent, isLow && styles.lowContent]}>
        {isLow ? back : !isTight && head}
        <SheetScrollArea
          key={step}
          ref={area}
          style={[styles.bodyArea, !isTight && { maxHeight: bodyLimit }]}
          contentContainerStyle={[styles.body, !bottomSheetActions ? end : !isLow && styles.highBody]}
          // Forms end with what is written.
          onLayout={() => isLow && area.current?.scrollToEnd({ animated: false })}
          showsVerticalScrollIndicator={false}
        >
          {isTight && head}
          {children}
        </SheetScrollArea>
        {bottomSheetActions ? (
          <SheetActions isUnasked={isUnasked} style={[styles.actions, end, isLow && styles.lowActions]}>
            <MoreBelow />
            {bottomSheetActions}
          </SheetActions>
        ) : null}
      </BottomSheetView>
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: 20, paddingHorizontal: 20, gap: 24 },
  tightContent: { gap: 8 },
  lowContent: { paddingTop: 0, gap: 12 },
  head: { gap: 24 },
  scrollingHead: { paddingBottom: 12 },
  header: { alignItems: 'center' },
  circle: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { ...text.bold['2xl'], flex: 1, color: colors.brandPrimary, textAlign: 'center', marginVertical: 8 },
  back: { width: 44, height: 44, marginHorizontal: -8, alignItems: 'center', justifyContent: 'center' },
  // From edge to edge: what answers around itself, such as a box at the end of a row, has its room inside.
  bodyArea: { flexShrink: 1, marginHorizontal: -20 },
  body: { paddingHorizontal: 20 },
  highBody: { paddingBottom: 24 },
  actions: { gap: 12, backgroundColor: '#FFFFFF' },
  lowActions: { gap: 0 },
})
