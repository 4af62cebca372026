import {
  type ComponentRef,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { pressAreaButton } from '@/components/button/pressArea'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { closeOnBack } from '@/platform/system/browserHistory'
import { isTablet } from '@/platform/system/device'
import { heroes } from '../../hero/heroes'
import { MediaDetails } from '../info/MediaDetails'
import { OptionsMenu } from '../optionsMenu/OptionsMenu'
import { DurationProvider } from '../styles/scrubTime'
import { TouchPanel } from '../touch/TouchPanel'
import { ControlsActions } from './ControlsActions'
import type { ControlSet } from './controlSet'
import { type ControlsFacts, type ControlsInput, getControlsFacts } from './controlsFacts'
import { Fade } from './Fade'
import { playerKeys } from './playerKeys'
import { Row } from './Row'
import { useCalm } from './useCalm'

const UNIT_SIZE = 32
const FULLSCREEN_UNIT_SIZE = 48

/** Up to this width the menu takes the whole picture, else half of it. */
const NARROW = 600

interface Props extends ControlsInput {
  readonly arrange: (player: ControlsInput, facts: ControlsFacts) => ControlSet
}

/** Shows the controls when they are wanted, and turns what the viewer does into wishes. */
export const Controls = ({ arrange, ...given }: Props) => {
  const [isScrubbing, setIsScrubbing] = useState(false)
  const player = useCalm(given, isScrubbing)
  const [actions] = useState(() => new ControlsActions(player))
  const [width, setWidth] = useState(NARROW)
  const view = useRef<ComponentRef<typeof View>>(null)
  const hasFocus = useRef(!player.settings.inline)
  const facts = getControlsFacts(player, width)
  const { isAlwaysShown, isShown } = facts
  const {
    controlsVisible,
    currentOptionsMenu,
    isOptionsMenuOpen,
    loading,
    onInlinePress,
    playing,
  } = player

  useLayoutEffect(() => {
    actions.player = player
  })
  useImperativeHandle(player.ref, () => ({
    focus: () => view.current?.focus(),
    scheduleHideControls: actions.scheduleHideControls,
  }))

  const isIdle = controlsVisible && playing && !loading && !isOptionsMenuOpen && !isScrubbing
  useEffect(() => {
    if (!isIdle) return
    actions.scheduleHideControls()
    return actions.stay
  }, [actions, isIdle])

  useEffect(() => {
    if (!isOptionsMenuOpen) return
    const close = actions.toggleOptionsMenu
    const endings = [closeOnBack(close), heroes.addBackStep(close)]
    return () => {
      for (const end of endings) end()
    }
  }, [actions, isOptionsMenuOpen])

  // The button that had the focus has gone with others, and the keys are still for the video.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with these the buttons come and go
  useEffect(() => {
    if (hasFocus.current) view.current?.focus()
  }, [currentOptionsMenu, isOptionsMenuOpen, isShown, loading])

  // What is only heard here shows its poster, as what plays on another screen does.
  const hasPoster = player.audio || facts.isCasting
  const rows =
    isOptionsMenuOpen || facts.isBare ? null : (
      <View pointerEvents="box-none" style={[styles.layer, !hasPoster && styles.scrim]}>
        {arrange(player, facts).map((row, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: rows keep their places.
          <Row input={{ actions, facts, player }} key={place} row={row} />
        ))}
      </View>
    )
  const { captions, imageSrc, title } = player.currentVideo ?? {}
  return (
    <DurationProvider onScrub={setIsScrubbing}>
      <View
        {...playerKeys(actions)}
        accessibilityLabel="Video Player"
        focusable
        onBlur={() => {
          hasFocus.current = false
        }}
        onFocus={() => {
          hasFocus.current = true
        }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        ref={view}
        role="group"
        style={styles.controls}
        testID="VIDEO_CONTROLS"
      >
        {hasPoster ? (
          <MediaDetails imageSrc={imageSrc} style={styles.poster} title={title} />
        ) : null}
        {isAlwaysShown && !player.audio && !isOptionsMenuOpen ? null : (
          <TouchPanel
            enableDoubleTap={facts.isSeekEnabled}
            isPlain={facts.isLive || isOptionsMenuOpen || onInlinePress !== undefined}
            onDoubleTap={actions.leap}
            onTap={onInlinePress ?? actions.tapPicture}
            seekDistance={facts.seekDistance}
            unitSize={player.fullscreen ? FULLSCREEN_UNIT_SIZE : UNIT_SIZE}
          />
        )}
        {isAlwaysShown ? rows : <Fade isVisible={isShown}>{rows}</Fade>}
        {isAlwaysShown || isShown ? null : (
          <View
            {...pressAreaButton(actions.show)}
            accessibilityLabel="Show controls"
            pointerEvents="none"
            style={StyleSheet.absoluteFill}
            tabIndex={-1}
          />
        )}
        {isOptionsMenuOpen ? (
          <View style={[styles.layer, width > NARROW && styles.menu]}>
            <OptionsMenu
              closedCaptionsExist={Boolean(captions?.length)}
              isClosedCaptionsOn={player.closedCaptionVisible}
              isLive={facts.isLive}
              isOptionsMenuOpen={isOptionsMenuOpen}
              isSmallContainer={facts.isSmallContainer || !isTablet()}
              menu={player.currentOptionsMenu}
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
  )
}

const styles = StyleSheet.create({
  controls: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  layer: { ...StyleSheet.absoluteFill },
  menu: { left: '50%' },
  poster: { ...StyleSheet.absoluteFill, backgroundColor: THEME_COLORS.BLACK },
  scrim: { backgroundColor: THEME_COLORS.BLACK_MASK },
})
