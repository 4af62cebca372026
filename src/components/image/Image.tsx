/*
 * Shows a picture at the size of its box. The size comes from the style or, failing that, from a
 * layout event, and is kept in the state, from which `getSource` makes the address. While there is
 * no source, an empty box is rendered that measures itself. A failed picture waits until the
 * connection returns and is then mounted again under a new `key`.
 */
import { PureComponent } from 'react'
import {
  Animated,
  type ImageStyle,
  type LayoutChangeEvent,
  type ImageProps as PlatformImageProps,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native'
import { onceBackOnline } from '@/platform/network/onceBackOnline'
import { glide } from '@/platform/views/glide'
import { Picture } from '@/platform/views/picture'
import { getSource, type ImageOptions, type ImageSource } from './composerUrls'
import { type ImageSize, mapPropsToAnimation, mapPropsToState } from './imageState'

type PassedOn = Pick<
  PlatformImageProps,
  'accessibilityLabel' | 'alt' | 'resizeMode' | 'testID' | 'tintColor'
>

export interface ImageProps extends Omit<ImageOptions, 'height' | 'width'>, PassedOn {
  /** Without a `height` or `width` in points, a remote picture loads once its box is measured. */
  readonly style?: StyleProp<ImageStyle>
  /** Fades the picture in once it has loaded, and slides it in from `animationTranslateX`. */
  readonly animated?: boolean | undefined
  readonly animationTranslateX?: number | undefined
  readonly onError?: (() => void) | undefined
  readonly onLoad?: (() => void) | undefined
}

const CACHE_MODES = {
  immutable: 'force-cache',
  web: 'default',
  cacheOnly: 'only-if-cached',
} as const

/**
 * Takes out `imageCache`, which is not a platform property, and translates it: `{ uri, imageCache:
 * 'immutable' }` becomes `{ uri, cache: 'force-cache' }`. If `isCached` is false, no `cache` is
 * set from it.
 */
const platformSource = (source: NonNullable<ImageSource>, isCached: boolean) => {
  if (typeof source === 'number') return source
  if (typeof source === 'string') return { uri: source }
  const { imageCache, ...plain } = source
  return isCached && imageCache ? { ...plain, cache: CACHE_MODES[imageCache] } : plain
}

const FADE_IN = { duration: 200 }

interface State extends ImageSize {
  /** Number of further requests after failures. */
  readonly retries?: number
}

/** A picture, which is requested in the size at which it is shown. */
export class Image extends PureComponent<ImageProps, State> {
  /** True to ignore the `imageCache` of all pictures. */
  static forceUseReactImage = false

  /**
   * Runs before each render, so also after `measure` has set the state. If the style has no size
   * in points, it returns the state unchanged, which keeps the measured size.
   */
  static getDerivedStateFromProps(props: ImageProps, state: ImageSize) {
    return mapPropsToState(props, state)
  }

  override state: State = mapPropsToState(this.props)

  /**
   * Made once per instance, so later changes of `animated` or `animationTranslateX` have no
   * effect.
   */
  private readonly animation = mapPropsToAnimation(
    this.props.animated ?? false,
    this.props.animationTranslateX ?? 0,
  )

  private stopWaiting?: () => void

  override componentWillUnmount() {
    // Without this, a wait could outlive the picture and set the state after unmounting.
    this.stopWaiting?.()
  }

  private readonly retryOnline = () => {
    this.props.onError?.()
    // Ends an earlier wait, so that repeated failures leave one wait pending and the returning
    // network adds one retry.
    this.stopWaiting?.()
    this.stopWaiting = onceBackOnline(() =>
      this.setState(({ retries = 0 }) => ({ retries: retries + 1 })),
    )
  }

  private readonly measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // If both sides round to 0, a remote picture still has no source, so the box stays and can be
    // measured again.
    this.setState({ height: Math.round(layout.height), width: Math.round(layout.width) })
  }

  private readonly slideIn = () => {
    this.props.onLoad?.()
    if (!this.animation) return
    Animated.parallel([
      glide(this.animation.opacity, { ...FADE_IN, toValue: 1 }),
      glide(this.animation.translateX, { ...FADE_IN, toValue: 0 }),
    ]).start()
  }

  override render() {
    const { alt, onLoad, testID, tintColor, style, ...options } = this.props
    const { accessibilityLabel = alt } = options
    // `retries` serves as the `key`. It goes from undefined to 1 at the first retry, which makes
    // React mount the view anew and request the picture again.
    const { retries, ...size } = this.state
    const { compression = 60, cropMode = 'fill', resizeMode = 'cover' } = options
    const source = getSource({ ...options, ...size, compression, cropMode })
    if (!source) {
      const { resizeMode: _, ...box } = StyleSheet.flatten(style) ?? {}
      return <View onLayout={this.measure} style={box} />
    }

    const picture = {
      accessible: Boolean(accessibilityLabel),
      accessibilityLabel,
      accessibilityRole: accessibilityLabel ? 'image' : undefined,
      onError: this.retryOnline,
      resizeMode,
      source: platformSource(source, !Image.forceUseReactImage),
      testID,
      tintColor,
    } as const
    if (!this.animation) {
      return <Picture key={retries} {...picture} onLoad={onLoad} style={style} />
    }
    // The opacity starts at 0, so the picture stays invisible until `slideIn` runs on load.
    const { opacity, translateX } = this.animation
    return (
      <Animated.Image
        key={retries}
        {...picture}
        onLoad={this.slideIn}
        style={[style, { opacity, transform: [{ translateX }] }]}
      />
    )
  }
}
