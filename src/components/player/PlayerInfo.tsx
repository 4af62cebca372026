/*
 * Draws a player as one row that can be pressed: headshot, club logo and a block of texts. The
 * props hold the player's own fields beside the settings for the look, so the helpers for the
 * short name and the club line simply get all of them. The headshot receives the player's id and
 * the story settings, and reads its picture, status and rank from the store. If it has stories, a
 * press on it plays them instead of calling `onPress`.
 */
import { memo, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { getPlayerShortName } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { pressArea, pressAreaButton } from '../button/pressArea'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { cardTexts } from './cardTexts'
import { PlayerAvatar } from './PlayerAvatar'
import { logoDisc, QORTeamLogo } from './QORTeamLogo'
import type { StoryAds } from './StoryPlayerContext'
import { getClubLine } from './tablePlayerTexts'

type Player = Pick<
  VuzazadPlayer,
  'firstName' | 'lastName' | 'position' | 'qorGlobalEntityId' | 'qorTeamAbbr'
>

interface PlayerInfoProps extends Player {
  readonly onPress?: (() => void) | undefined
  readonly compact?: boolean | undefined
  /** Hides the club's logo. Default: `compact`. */
  readonly noTeamAvatar?: boolean | undefined
  /** Text after the club and the position. */
  readonly extraText?: string | undefined
  readonly vuzazadTeamName?: string | undefined
  /** Draws the name in place of the usual text. */
  readonly renderPlayerName?:
    | ((name: {
        /**
         * The plain style only. A custom name that should look different in a compact or Velora
         * row has to check `props` itself.
         */
        readonly playerNameStyles: StyleProp<TextStyle>
        readonly props: PlayerInfoProps
      }) => ReactNode)
    | undefined
  /** Light texts, for the dark row of the player that Velora recommends in a draft. */
  readonly velora?: boolean | undefined
  readonly hidePlayerRank?: boolean | undefined
  readonly hidePlayerStories?: boolean | undefined
  readonly adConfig?: StoryAds | undefined
  readonly analytics?: Partial<ViewTrackingData> | undefined
}

/** A player's headshot, name, club and position. */
export const PlayerInfo = memo((props: PlayerInfoProps) => {
  // `compact` has to come first, because the default of `noTeamAvatar` reads it. Only undefined
  // takes that default, so false keeps the logo in a compact row.
  const { compact = false, noTeamAvatar = compact, onPress, velora } = props
  // `extraText` is joined on without a separator, so it brings its own: "XYZ - WR" and " - Owls"
  // give "XYZ - WR - Owls".
  const { extraText = '', qorTeamAbbr, renderPlayerName, vuzazadTeamName } = props
  const shortName = getPlayerShortName(props)
  // Without a short name there is no name line, rather than an empty one. In the style array the
  // later entries win, so the Velora colour stays on top of the compact lettering.
  const standardName = shortName ? (
    <Text
      numberOfLines={1}
      style={[styles.name, compact && styles.compactName, velora && styles.veloraName]}
    >
      {shortName}
    </Text>
  ) : null
  // `pressArea` is spread first, so the props after it win. The button that has the label "Player
  // info for" is the block of texts further down, not this row.
  return (
    <TouchableDebounce
      {...pressArea}
      disabled={!onPress}
      onPress={onPress}
      style={styles.summary}
      testID="playerInfo"
    >
      <PlayerAvatar
        accessibilityLabel={shortName}
        adConfig={props.adConfig}
        analytics={props.analytics}
        hidePlayerStories={props.hidePlayerStories}
        hideRank={props.hidePlayerRank}
        playerId={props.qorGlobalEntityId}
        size={compact ? 40 : 56}
        velora={velora}
      />
      {noTeamAvatar ? null : <QORTeamLogo {...logoDisc} teamAbbr={qorTeamAbbr ?? ''} />}
      <View
        {...pressAreaButton(onPress)}
        accessibilityLabel={`Player info for ${shortName}`}
        style={styles.texts}
      >
        {renderPlayerName
          ? renderPlayerName({ playerNameStyles: styles.name, props })
          : standardName}
        <Text style={[styles.club, compact && styles.compactClub, velora && styles.veloraClub]}>
          {`${getClubLine(props)}${extraText}`}
        </Text>
        {vuzazadTeamName ? <Text style={styles.vuzazadTeam}>{vuzazadTeamName}</Text> : null}
      </View>
    </TouchableDebounce>
  )
})

/**
 * The shared lettering is spread first, so the values written here override it. The compact and
 * Velora styles hold only differences and need the plain style before them in the array.
 */
const styles = StyleSheet.create({
  summary: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  texts: { flex: 1, paddingTop: 2 },
  name: { ...cardTexts.name, letterSpacing: 0.48 },
  compactName: { ...LETTERING.strongCaption, letterSpacing: 0.34 },
  veloraName: { color: COLORS.SPRING_GREEN },
  club: { ...cardTexts.club, letterSpacing: 0.36 },
  compactClub: { fontSize: 10, letterSpacing: 0.3 },
  veloraClub: { color: COLORS.WHITE },
  vuzazadTeam: { ...LETTERING.finePrint, color: COLORS.SCORPION, letterSpacing: 0.3 },
})
