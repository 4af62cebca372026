/*
 * Draws the layer over the picture from the player's state and sends presses, keys and taps out
 * through one `ControlsActions` object. `useSteadyLoading` and `getControlsFacts` prepare the
 * state, which decides what is drawn and which effects run. The actions object outlives each
 * render and reads the latest state from its `player` field, so that field has to be refreshed
 * before any effect calls an action. Dragging is reported back through `DurationProvider`, and
 * focus is tracked on the outer view.
 */
import {
  type ComponentRef,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { pressAreaButton } from '@/components/button/pressArea'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { isTablet } from '@/platform/system/device'
import { closeOnAnyBack } from '../closeOnAnyBack'
import { holdErrorFonts } from '../error/holdErrorFonts'
import { MediaDetails } from '../info/MediaDetails'
import { OptionsMenu } from '../optionsMenu/OptionsMenu'
import { DurationProvider } from '../styles/scrubTime'
import { RemoteControlContext } from '../television/RemoteControl'
import { useRemoteKeys } from '../television/useRemoteKeys'
import { TouchPanel } from '../touch/TouchPanel'
import { ControlsActions } from './ControlsActions'
import type { Arrangement } from './controlSet'
import { type ControlsInput, getControlsFacts } from './controlsFacts'
import { Fade } from './Fade'
import { HiddenControlsOverlay } from './HiddenControlsOverlay'
import { playerKeys } from './playerKeys'
import { Row } from './Row'
import { useSteadyLoading } from './useSteadyLoading'

const UNIT_SIZE = 32
const FULLSCREEN_UNIT_SIZE = 48

const SHOW_CONTROLS = 'Show controls'

/** Up to this width, the options menu covers the whole picture; in wider players, half of it. */
const NARROW = 600

interface Props extends ControlsInput {
  readonly controls: Arrangement
}

/** Shows and hides the controls, and passes the user's actions on to `ControlsActions`. */
export const Controls = ({ controls, ...given }: Props) => {
  // Set by `DurationProvider` below. While it is true, the countdown to hiding the controls is
  // stopped.
  const [isScrubbing, setIsScrubbing] = useState(false)
  const player = useSteadyLoading(given, isScrubbing)
  // The initializer runs once, so `actions` keeps its identity and effects that depend on it don't
  // rerun on each render. Later `player` objects reach it only through the layout effect below.
  const [actions] = useState(() => new ControlsActions(player))
  const isForTelevision = player.operatedBy === 'remote'
  // The keyboard handlers are only used if `useRemoteKeys` returns no `keys`.
  const { keys = playerKeys(actions), remote } = useRemoteKeys(actions, isForTelevision)
  // Until `onLayout` measures the view, 600 is assumed: not above `NARROW`, so the menu covers
  // everything, and not below 416, so the container doesn't count as small.
  const [width, setWidth] = useState(NARROW)
  const insets = useContext(SafeAreaInsetsContext)
  const view = useRef<ComponentRef<typeof View>>(null)
  // A player that isn't inline starts as focused, so the focus effect below takes the focus on
  // mount. An inline one leaves it with the page. A ref is enough, since nothing drawn depends on
  // it.
  const hasFocus = useRef(!player.settings.inline)
  const facts = getControlsFacts(player, width)
  const { isShown } = facts
  const isAlwaysShown = facts.isAlwaysShown || controls.isAlwaysShown
  const {
    controlsVisible,
    currentOptionsMenu,
    isOptionsMenuOpen,
    loading,
    onInlinePress,
    playing,
    showDrawer,
  } = player

  // Has no dependency list, so it runs after every commit. It must stay a layout effect: those run
  // before the plain effects below, whose actions read `actions.player`. With the previous state,
  // `scheduleHideControls` could still see `controlsVisible` as false and start no timer.
  useLayoutEffect(() => {
    actions.player = player
  })
  useImperativeHandle(player.ref, () => ({
    focus: () => view.current?.focus(),
    scheduleHideControls: actions.scheduleHideControls,
  }))

  useEffect(holdErrorFonts, [])

  // An ad's own view receives the presses on it. Each press flips `adViewClicked`.
  const { adViewClicked } = player
  // Starts with the current value, so mounting doesn't count as a press. Only a change does: false
  // to true is one press, true to false the next.
  const lastClick = useRef(adViewClicked)
  useEffect(() => {
    if (lastClick.current === adViewClicked) return
    lastClick.current = adViewClicked
    actions.tapPicture()
    // The press moved the focus to the ad, where keys don't control the player.
    view.current?.focus()
  }, [actions, adViewClicked])

  // `scheduleHideControls` checks the menu and the drawer itself, but not dragging. Only the
  // effect below takes that into account: when a drag starts, `isIdle` turns false and the cleanup
  // cancels the timer.
  const hasToStay = isOptionsMenuOpen || showDrawer || isScrubbing
  const isIdle = controlsVisible && playing && !loading && !hasToStay
  useEffect(() => {
    if (!isIdle) return
    actions.scheduleHideControls()
    return actions.cancelHiding
  }, [actions, isIdle])

  // A toggle is enough to close the menu, because this is set up only while the menu is open. What
  // `closeOnAnyBack` returns becomes the effect's cleanup.
  useEffect(() => {
    if (isOptionsMenuOpen) return closeOnAnyBack(actions.toggleOptionsMenu)
  }, [actions, isOptionsMenuOpen])

  // If the focused button disappears, another one or this view gets the focus, so that keys still
  // control the video.
  // biome-ignore lint/correctness/useExhaustiveDependencies: buttons come and go when these change
  useEffect(() => {
    // Without the `hasFocus` check, every change listed below would pull the focus away from the
    // rest of the page.
    if (hasFocus.current && !remote.focusFirst()) view.current?.focus()
  }, [controls, currentOptionsMenu, isOptionsMenuOpen, isShown, loading])
  useEffect(() => {
    if (!isShown) remote.remember(undefined)
  }, [isShown, remote])

  // With a mouse or a remote control, the controls appear as soon as the video plays.
  const isWithoutTouch = player.operatedBy !== 'finger'
  const { startWithControlsVisible = true } = player.settings
  // Runs again whenever `playing` turns true, so the controls also appear when a paused video
  // resumes.
  useEffect(() => {
    if (playing && isWithoutTouch && startWithControlsVisible) actions.show()
  }, [actions, isWithoutTouch, playing, startWithControlsVisible])

  // If the controls are always visible, taps on the picture do nothing, except in these cases.
  const takesTaps = player.audio || isOptionsMenuOpen || (player.adShowing && !playing)
  // Each movement calls `show`, which restarts the countdown, so the controls stay as long as the
  // mouse keeps moving over the player.
  const mouse: object = isWithoutTouch ? { onMouseMove: actions.show } : {}

  // `isShown` is also true while loading, so the loader appears even if `controlsVisible` is
  // false.
  const isVisible = isAlwaysShown || isShown
  // In browsers, screen readers click the "Show controls" view, which the mouse can't reach.
  const clicks: object = { onClick: actions.show }

  const hasPoster = controls.coversPicture && (player.audio || player.largeAudio)
  // Darkens the picture, or the poster shown while casting, behind the white buttons.
  const hasShade = controls.coversPicture || facts.isCasting
  // The picture may extend behind a phone's camera; the buttons must not.
  const safePadding = player.fullscreen && {
    paddingBottom: insets?.bottom,
    paddingLeft: insets?.left,
    paddingRight: insets?.right,
    paddingTop: insets?.top,
  }
  // "box-none" lets touches between the buttons through to `TouchPanel`, which is drawn beneath
  // this layer. Outside fullscreen, `safePadding` is falsy and the style list ignores it.
  const rows =
    isOptionsMenuOpen || facts.isBare ? null : (
      <View pointerEvents="box-none" style={[styles.layer, hasShade && styles.scrim, safePadding]}>
        {controls.arrange(player, facts).map((row, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their order.
          <Row input={{ actions, facts, player }} key={place} row={row} />
        ))}
      </View>
    )
  const { captions, imageSrc, title } = player.currentVideo ?? {}
  // On a computer, only the player's own width counts.
  const isPhone = player.operatedBy !== 'mouse' && !isTablet()
  // Later children lie above earlier ones: poster, touch panel, hidden-controls overlay, buttons,
  // options menu. Changing the order changes which of them receives a tap.
  return (
    <RemoteControlContext value={remote}>
      <DurationProvider onScrub={setIsScrubbing}>
        <View
          {...keys}
          {...mouse}
          accessibilityLabel="Video Player"
          focusable
          onBlur={() => {
            hasFocus.current = false
          }}
          onFocus={() => {
            // In browsers, React's focus events bubble, so focus on a button inside counts too.
            // Moving between two buttons fires blur, then focus, and ends with true.
            hasFocus.current = true
          }}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          pointerEvents={controls.pointerEvents}
          ref={view}
          role="group"
          style={styles.controls}
          testID="VIDEO_CONTROLS"
        >
          {hasPoster ? (
            <MediaDetails imageSrc={imageSrc} style={styles.poster} title={title} />
          ) : null}
          {controls.hasTouchPanel && (!isAlwaysShown || takesTaps) ? (
            <TouchPanel
              accessibilityLabel={isVisible || isWithoutTouch ? undefined : SHOW_CONTROLS}
              enableDoubleTap={facts.isSeekEnabled}
              isPlain={
                facts.isLive ||
                isOptionsMenuOpen ||
                onInlinePress !== undefined ||
                player.operatedBy === 'mouse'
              }
              onDoubleTap={actions.leap}
              onTap={onInlinePress ?? actions.tapPicture}
              seekDistance={facts.seekDistance}
              unitSize={player.fullscreen ? FULLSCREEN_UNIT_SIZE : UNIT_SIZE}
            />
          ) : null}
          {isVisible ? null : <HiddenControlsOverlay {...player} />}
          <Fade isVisible={isVisible}>{rows}</Fade>
          {isVisible || (controls.hasTouchPanel && !isWithoutTouch) ? null : (
            <View
              {...pressAreaButton(actions.show)}
              {...clicks}
              accessibilityLabel={SHOW_CONTROLS}
              pointerEvents="none"
              style={StyleSheet.absoluteFill}
              tabIndex={-1}
            />
          )}
          {isOptionsMenuOpen ? (
            <View
              style={[
                styles.layer,
                width > NARROW && styles.menu,
                safePadding && { right: safePadding.paddingRight },
              ]}
            >
              <OptionsMenu
                closedCaptionStyles={player.closedCaptionStyles}
                closedCaptionsExist={Boolean(captions?.length)}
                enableTheoPlayer={player.settings.enableTheoPlayer}
                isClosedCaptionsOn={player.closedCaptionVisible}
                isDesktop={player.operatedBy === 'mouse'}
                isLive={facts.isLive}
                isOptionsMenuOpen={isOptionsMenuOpen}
                isSmallContainer={facts.isSmallContainer || isPhone}
                menu={player.currentOptionsMenu}
                onClosedCaptionStylesChange={actions.setCaptionStyles}
                onPressCloseButton={actions.toggleOptionsMenu}
                onSelectPlaybackRate={actions.setPlaybackRate}
                onSetCurrentMenu={actions.openOptionsPage}
                onToggleClosedCaptions={actions.toggleCaptions}
                playbackRate={player.playbackRate}
              />
            </View>
          ) : null}
        </View>
      </DurationProvider>
    </RemoteControlContext>
  )
}

/**
 * `menu` comes after `layer` and replaces only its `left`. In a player 800 wide, the menu spans
 * 400 to 800; with a right inset of 44 in fullscreen, it ends at 756 and is 356 wide.
 */
const styles = StyleSheet.create({
  controls: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  layer: { ...StyleSheet.absoluteFill },
  menu: { left: '50%' },
  poster: { ...StyleSheet.absoluteFill, backgroundColor: THEME_COLORS.BLACK },
  scrim: { backgroundColor: THEME_COLORS.BLACK_MASK },
})
