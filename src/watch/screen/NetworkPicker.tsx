/*
 * Slides up a sheet with a game's streams as radio options. Picking one reports its id through
 * `onPick` and does no more, so the owner decides whether the sheet goes away. `onClose` is called
 * for the layer's own closing, a tap on the backdrop, the close button, or a long enough pull,
 * which `usePull` follows.
 */
import { useContext, useState } from 'react'
import { Animated, PanResponder, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import type { LiveStream } from '@/domain/liveVideo/types'
import { i18nService } from '@/i18n/i18nService'
import { swing } from '@/platform/views/glide'
import { Layer } from '@/platform/views/layer'
import type { GameToWatch } from '../channelChangerCard'
import { getBadgeNetworkProviderLogo } from '../streams/networks'
import { getPresentation, getStreamTitle } from '../streams/streamTitles'
import { streamsOf } from './channelChoice'
import { watchScreenStyles as styles } from './watchScreenStyles'

interface Props {
  readonly game: GameToWatch
  /**
   * Compared by identity, so it must be one of the objects that `streamsOf(game)` returns;
   * otherwise no option is checked.
   */
  readonly playing: LiveStream | undefined
  readonly onClose: () => void
  readonly onPick: (streamId: string | undefined) => void
}

/**
 * The composed title needs a presentation and both teams' abbreviations. If one of these is
 * missing, the stream's own title is used, or an empty text without one.
 */
const streamLabel = ({ awayTeam, homeTeam }: GameToWatch, stream: LiveStream) => {
  const [away, home] = [awayTeam.teamAbbr, homeTeam.teamAbbr]
  // The copy is marked as an alternate stream for the title only, so the main stream is titled in
  // the same way as the others and the original stays unchanged.
  return getPresentation(stream) && away && home
    ? getStreamTitle({ awayTeam: away, homeTeam: home, stream: { ...stream, altStream: true } })
    : (stream.title ?? '')
}

/** In points. A pull starts after `BEGINNING`, and closes the picker if it ends beyond `PULL`. */
const BEGINNING = 8
const PULL = 56

/** Lets the user pull the picker down. Calls `onPulled` if the finger lifts beyond `PULL`. */
const usePull = (onPulled: () => void) => {
  // State keeps one animated value and one responder while the picker is shown, so a render in the
  // middle of a pull doesn't interrupt it. The responder holds the `onPulled` of the first render,
  // so that function must stay usable until the picker goes away.
  const [pull] = useState(() => {
    const way = new Animated.Value(0)
    const goBack = () => swing(way, { toValue: 0 }).start()
    const { panHandlers } = PanResponder.create({
      // Takes over the touch only if it moves down by more than 8 points and further down than
      // sideways. 20 down and 5 across is a pull; 20 down and 30 across isn't. Smaller movements
      // are left to the options, so that they can still be pressed.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dy > Math.max(BEGINNING, Math.abs(dx)),
      // An upward move has a negative `dy`, which counts as 0, so the sheet can't rise above its
      // resting place.
      onPanResponderMove: (_event, { dy }) => way.setValue(Math.max(0, dy)),
      // Lifting at exactly 56 points swings the sheet back, and at 57 it closes. If something else
      // takes over the touch, the sheet goes back however far it was pulled.
      onPanResponderRelease: (_event, { dy }) => (dy > PULL ? onPulled() : goBack()),
      onPanResponderTerminate: goBack,
    })
    // The style is bound to the animated value, so the sheet follows the finger without a new
    // React render.
    return { panHandlers, style: { transform: [{ translateY: way }] } }
  })
  return pull
}

/** Lets the user choose one of a game's streams. */
export const NetworkPicker = ({ game, onClose, onPick, playing }: Props) => {
  // Null without a provider above, hence the optional access to `bottom` further down.
  const insets = useContext(SafeAreaInsetsContext)
  const { panHandlers, style } = usePull(onClose)
  const title = `${game.awayTeam.nickName} at ${game.homeTeam.nickName}`
  // The backdrop is hidden from screen readers and left out of the Tab order, since the close
  // button offers the same action with a label.
  return (
    <Layer accessibilityLabel={title} animationType="slide" onClose={onClose} transparent>
      <View style={ownStyles.window}>
        <Pressable
          accessibilityRole="none"
          accessible={false}
          onPress={onClose}
          style={styles.networkPickerBackdrop}
          tabIndex={-1}
        />
        <Animated.View {...panHandlers} style={[styles.networkPicker, style]}>
          <Text accessibilityRole="header" style={styles.networkPickerTitle}>
            {title}
          </Text>
          <Text style={styles.networkPickerSubtitle}>{i18nService.t('watchScreen.watchLive')}</Text>
          <ScrollView
            accessibilityRole="radiogroup"
            contentContainerStyle={[styles.networkPickerOptions, { paddingBottom: insets?.bottom }]}
          >
            {streamsOf(game).map((stream) => (
              <Option
                isPlaying={stream === playing}
                key={stream.mcpObjectId}
                label={streamLabel(game, stream)}
                onPress={() => onPick(stream.mcpObjectId)}
                stream={stream}
              />
            ))}
          </ScrollView>
          <View style={styles.networkPickerClose}>
            <Button accessibilityLabel="Close" dark nav onPress={onClose}>
              <Icon color={COLORS.WHITE} name={ICON_TYPES.VUZAZAD_CLOSE} size={24} />
            </Button>
          </View>
        </Animated.View>
      </View>
    </Layer>
  )
}

interface OptionProps {
  readonly isPlaying: boolean
  readonly label: string
  readonly onPress: () => void
  readonly stream: LiveStream
}

const Option = ({ isPlaying, label, onPress, stream }: OptionProps) => {
  // The logo is that of the original network if there is one, and otherwise that of the host
  // network.
  const { hostNetwork, originalNetwork } = stream
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="radio"
      aria-checked={isPlaying}
      onPress={onPress}
      style={[styles.networkPickerOption, isPlaying && styles.networkPickerOptionSelected]}
    >
      <Text style={styles.networkPickerOptionText}>{label}</Text>
      <Image
        accessibilityLabel={hostNetwork}
        resizeMode="contain"
        source={{ uri: getBadgeNetworkProviderLogo(originalNetwork || hostNetwork) }}
        style={styles.networkPickerLogo}
      />
      <View style={styles.networkPickerCheck}>
        {isPlaying ? <Icon color={COLORS.WHITE} name={ICON_TYPES.CHECK_FILL} size={18} /> : null}
      </View>
    </Pressable>
  )
}

/**
 * Fills the layer and puts the sheet at its lower edge, the resting place from which a pull is
 * measured.
 */
const ownStyles = StyleSheet.create({ window: { flex: 1, justifyContent: 'flex-end' } })
