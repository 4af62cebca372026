/*
 * Shows a promotion until the user closes it, and remembers that under `storageKey`. The stored
 * value is read when the tile mounts; from then on the tile's own state decides. Closing therefore
 * has to change both: the state hides this tile now, and the storage keeps it hidden on later
 * mounts. Pressing the main button doesn't dismiss the tile.
 */
import { memo, type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Analytics } from '@/config/analytics/Analytics'
import { syncStorage } from '@/platform/storage/storage'
import type { ActionTrackingData } from '@/tracking/trackingData'
import { Button } from '../button/Button'
import { TouchableDebounce } from '../button/TouchableDebounce'
import type { VariantFlags } from '../button/variants'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Image, type ImageProps } from '../image/Image'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface Props {
  /** Storage key for the dismissal. Without it the tile never shows. */
  readonly storageKey?: string | undefined
  readonly image?: ImageProps['source']
  /** Shown if there is no image. */
  readonly header?: ReactNode
  readonly description?: string | undefined
  readonly buttonText?: string | undefined
  readonly buttonAccessibilityLabel?: string | undefined
  /**
   * The name of a `Button` flag, which is set by a computed key: "tertiary", the default, becomes
   * `tertiary={true}`.
   */
  readonly buttonStyle?: keyof VariantFlags | undefined
  readonly onPress?: (() => void) | undefined
  readonly paddingTop?: number | undefined
  /** Puts the image beside the text. */
  readonly wide?: boolean | undefined
  /**
   * Without it, closing the tile isn't tracked.
   */
  readonly closeTrackingParams?: ActionTrackingData | undefined
}

/**
 * Compared with what is already stored, so a changed value would bring dismissed tiles back. Any
 * other stored value leaves the tile visible.
 */
const DISMISSED = 'hide'

/** A promotion that the user can dismiss for good. */
export const PromoTile = memo((props: Props) => {
  const { buttonStyle = 'tertiary', closeTrackingParams, paddingTop, storageKey, wide } = props
  // The initialiser runs once per mount. A new `storageKey` on a mounted tile isn't looked up, and
  // a second mounted tile with the same key stays until it mounts again.
  const [visible, setVisible] = useState(
    () => storageKey !== undefined && syncStorage.getItem(storageKey) !== DISMISSED,
  )
  // The test of `storageKey` also hides a tile whose key is empty or has been taken away, and
  // makes the key a plain string for `onClose`.
  if (!visible || !storageKey) return null

  const onClose = () => {
    setVisible(false)
    syncStorage.setItem(storageKey, DISMISSED)
    if (closeTrackingParams) Analytics.shared.trackAction(closeTrackingParams)
  }

  return (
    <View style={[styles.tile, { paddingTop }]} testID="promoTile">
      <View style={[styles.body, wide && styles.wideBody]}>
        {props.image ? (
          <Image resizeMode="contain" source={props.image} style={styles.image} />
        ) : (
          props.header
        )}
        <Text sentences style={wide && styles.wideDescription}>
          {props.description}
        </Text>
        <View style={!wide && styles.button}>
          <Button
            {...{ [buttonStyle]: true }}
            accessibilityLabel={props.buttonAccessibilityLabel}
            onPress={props.onPress}
          >
            {props.buttonText}
          </Button>
        </View>
        <View style={styles.close}>
          <TouchableDebounce
            accessibilityLabel="Dismiss"
            onPress={onClose}
            style={styles.closeArea}
          >
            <View style={styles.disc}>
              <Icon color={COLORS.SCORPION} name={ICON_TYPES.VUZAZAD_CLOSE} size={16} />
            </View>
          </TouchableDebounce>
        </View>
      </View>
    </View>
  )
})

/**
 * The close button lies over the body and takes no room in the layout. Its area is 8 + 24 + 8 = 40
 * wide, so the right padding of 64 in the wide layout keeps the text and button 24 away from it.
 * The radius of 12 is half the disc's size, which makes it round.
 */
const styles = StyleSheet.create({
  tile: { width: '100%' },
  body: { backgroundColor: rgba(COLORS.BLACK, 0.04), borderRadius: 8, gap: 8, padding: 16 },
  wideBody: { alignItems: 'center', flexDirection: 'row', gap: 16, paddingRight: 64 },
  image: { height: 32, width: 80 },
  wideDescription: { flex: 1 },
  button: { alignSelf: 'flex-end' },
  close: { position: 'absolute', right: 0, top: 0 },
  closeArea: { padding: 8 },
  disc: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.08),
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
})
