/*
 * Draws the top of a profile in two parts: the picture area, with the club's pale logo behind the
 * player, and a row of figures below it. The figures arrive ready to show in `displayStats`, and
 * the one at `RANK_INDEX` can be drawn as a hexagon instead of plain text. The header has a fixed
 * height and is positioned absolutely, so it takes no room in the layout, and the page has to
 * leave that space free itself.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { FINE_COMPRESSION } from '@/components/image/composerUrls'
import { Image } from '@/components/image/Image'
import { PlayerStatusBadge } from '@/components/player/PlayerStatusBadge'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { cdnStaticDomain } from '@/config/environment/hosts'
import type { VuzazadPlayer } from '@/domain/player/types'
import { RANK_INDEX } from './displayStats'
import { ProfileRank } from './ProfileRank'
import { EXPANDED_HEADER_HEIGHT, HEADER_STATS_HEIGHT } from './profileLayout'
import type { ProfileView } from './profileView'

/**
 * `memo` compares these props one by one and by identity. `displayStats`, `qorTeam` and `team` are
 * objects, so they must stay the same objects between renders, or the header is redrawn although
 * nothing has changed.
 */
interface Props
  extends Pick<
      ProfileView,
      'displayStats' | 'isOnWaivers' | 'isOwnerKnown' | 'qorTeam' | 'showPlayerRank' | 'team'
    >,
    // Single values, so that the player's news doesn't redraw the header.
    Pick<
      VuzazadPlayer,
      | 'firstName'
      | 'injuryGameStatus'
      | 'jerseyNumber'
      | 'largeImageUrl'
      | 'lastName'
      | 'position'
      | 'qorTeamAbbr'
    > {
  /** Width of the card. */
  readonly width: number
}

const LOGOS = `${cdnStaticDomain}/content/public/static/img/vuzazad/app/2.0/knockout-logos`

/** Address of a club's pale logo, or of QOR's logo for a player without a club. */
const getKnockoutLogo = (abbreviation: string) => `${LOGOS}/${abbreviation || 'QOR'}.png`

/** Fades out the sides of the logo, since some logos are cut off there. */
const MIST = [COLORS.WHITE, rgba(COLORS.WHITE, 0), rgba(COLORS.WHITE, 0), COLORS.WHITE] as const

/** The player's picture, name, club and figures. The page scrolls over it. */
export const ProfileHeader = memo((props: Props) => {
  // `width` sets both sides of the logo, which makes it a square as wide as the card. The mist
  // over it runs from left to right by fractions of that width: on a card 400 wide it is solid
  // white up to 32, clear from 140 to 260 and solid white again from 368.
  const { displayStats, isOnWaivers, isOwnerKnown, qorTeam, showPlayerRank, team, width } = props
  // The jersey number is turned into text before it is tested. A player's 0 becomes '0', which is
  // truthy and shows as `#0`, while a missing number becomes an empty string and leaves the
  // position alone on its line.
  const { firstName, jerseyNumber, largeImageUrl, lastName, position, qorTeamAbbr } = props
  // Replies give a defense the number 0, which players can wear, too.
  const shirtNumber = position === 'DEF' ? '' : String(jerseyNumber ?? '')
  // Later siblings lie on top of earlier ones, so the order logo, picture, texts matters. The
  // owner line shows the team's name first, then 'Waivers', and 'Free Agent' only if the owner is
  // known; otherwise the expression is `false`, which React draws as nothing. A player without a
  // club is called 'Unsigned'.
  return (
    <View style={styles.header}>
      <View style={styles.player}>
        <View style={[styles.logo, { height: width, top: (PICTURE_HEIGHT - width) / 2, width }]}>
          <Image
            compression={FINE_COMPRESSION}
            source={getKnockoutLogo(qorTeamAbbr ?? '')}
            style={{ height: width, width }}
          />
          <LinearGradient
            colors={MIST}
            end={{ x: 1, y: 0 }}
            locations={[0.08, 0.35, 0.65, 0.92]}
            start={{ x: 0, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        </View>
        {largeImageUrl ? (
          <View style={styles.picture}>
            <Image
              compression={FINE_COMPRESSION}
              resizeMode="contain"
              source={largeImageUrl}
              style={styles.pictureSize}
            />
          </View>
        ) : null}
        <View style={styles.texts}>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {firstName}
          </Text>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {lastName}
          </Text>
          <View style={styles.club}>
            <QORTeamLogo {...logoDisc} imageSize={22} teamAbbr={qorTeamAbbr ?? ''} />
            <View>
              <Text style={styles.detail}>{qorTeam?.fullName || qorTeamAbbr || 'Unsigned'}</Text>
              <Text style={styles.detail}>
                {shirtNumber ? `${position ?? ''} • #${shirtNumber}` : position}
              </Text>
            </View>
          </View>
          <Text numberOfLines={1} style={styles.owner}>
            {team?.name || (isOnWaivers ? 'Waivers' : isOwnerKnown && 'Free Agent')}
          </Text>
          {props.injuryGameStatus ? (
            <View style={styles.injury}>
              <PlayerStatusBadge injuryStatus={props.injuryGameStatus} large />
            </View>
          ) : null}
        </View>
      </View>
      <View style={styles.stats}>
        {displayStats.map(({ stat, title }, index) => (
          <View key={title} style={styles.stat}>
            {showPlayerRank && index === RANK_INDEX ? (
              <ProfileRank stat={stat} title={title} />
            ) : (
              <>
                <Text numberOfLines={1} style={styles.statTitle}>
                  {title}
                </Text>
                <Text style={styles.statValue}>{stat}</Text>
              </>
            )}
          </View>
        ))}
      </View>
    </View>
  )
})

/**
 * What the row of figures leaves of the header. The component above can use this constant because
 * it reads it only when it renders, but the styles below read it at once, so it must come before
 * them. The logo is centred on this height: if it were 200 on a card 360 wide, `top` would be -80,
 * and `overflow: 'hidden'` would cut 80 off the logo at the top and at the bottom.
 */
const PICTURE_HEIGHT = EXPANDED_HEADER_HEIGHT - HEADER_STATS_HEIGHT

/**
 * The picture is 257.6 wide and hangs 47.6 over the right edge, so 210 of it stay visible. The
 * names start at 16 and are at most 204 wide, so they end by 220. On a card 360 wide the picture
 * begins at 150, and a long name runs over it. The paddings of 16 and 28 are those of the loading
 * card, so the names begin at the same place once the profile arrives.
 */
const styles = StyleSheet.create({
  header: { height: EXPANDED_HEADER_HEIGHT, left: 0, position: 'absolute', right: 0, top: 0 },
  player: { height: PICTURE_HEIGHT, overflow: 'hidden' },
  logo: { left: 0, position: 'absolute' },
  picture: { bottom: 0, position: 'absolute', right: -47.6 },
  pictureSize: { height: PICTURE_HEIGHT, width: 257.6 },
  texts: { paddingLeft: 16, paddingTop: 28 },
  name: { ...LETTERING.title, color: COLORS.BLACK, lineHeight: 28, maxWidth: 204 },
  club: { alignItems: 'center', flexDirection: 'row', gap: 8, marginTop: 4 },
  detail: { ...LETTERING.caption, color: COLORS.TUNDORA },
  owner: { ...LETTERING.strongCaption, color: COLORS.TUNDORA, marginTop: 4, maxWidth: 204 },
  injury: { alignSelf: 'flex-start', marginTop: 4 },
  stats: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    flexDirection: 'row',
    height: HEADER_STATS_HEIGHT,
  },
  stat: { alignItems: 'center', flex: 1 },
  statTitle: { ...LETTERING.finePrint, color: COLORS.SCORPION },
  statValue: { ...LETTERING.subheading, color: COLORS.BLACK },
})
