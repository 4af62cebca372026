/*
 * Shows the cards, filters, badges, progress bars and avatars of the app with invented data. The
 * constants at the top are complete sets of props or rows, some derived from each other, and small
 * components such as `Waivers` and `Positions` hold the state that their controls need. Handlers
 * on the page itself write into one text, `told`, which shows the latest press. The page also
 * loads the texts of the screens and renders again once they have arrived.
 */
import { type ComponentProps, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Arrow } from '@/components/arrow/Arrow'
import { Avatar } from '@/components/avatar/Avatar'
import { Badge } from '@/components/badge/Badge'
import { dotBadgeStyles } from '@/components/badge/dotBadgeStyles'
import { notificationBadgeStyles } from '@/components/badge/notificationBadgeStyles'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { ExpandableCard } from '@/components/expandableCard/ExpandableCard'
import { ExpandableCardBody } from '@/components/expandableCard/ExpandableCardBody'
import { ExpandableCardFooter } from '@/components/expandableCard/ExpandableCardFooter'
import { ExpandableCardHeader } from '@/components/expandableCard/ExpandableCardHeader'
import { FilterCarousel } from '@/components/filterCarousel/FilterCarousel'
import { HexagonWithBorder } from '@/components/hexagon/HexagonWithBorder'
import { HexagonWithShadow } from '@/components/hexagon/HexagonWithShadow'
import { MockDraftCard } from '@/components/mockDraftCard/MockDraftCard'
import { OptimizeButton } from '@/components/optimizeButton/OptimizeButton'
import { PresBy } from '@/components/presBy/PresBy'
import { ProgressBar } from '@/components/progressBar/ProgressBar'
import { ScoreboardTeam } from '@/components/scoreboard/ScoreboardTeam'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { COLORS } from '@/components/theme/colors'
import { Toggle } from '@/components/toggle/Toggle'
import { TournamentCard } from '@/components/tournament/TournamentCard'
import { WatchCard } from '@/components/watchCard/WatchCard'
import { qorPavix } from '@/config/constants/defaultPictures'
import { i18nService } from '@/i18n/i18nService'
import { loadScreenTexts } from '@/i18n/loadScreenTexts'
import { serverOrigin } from '@/platform/network/server'
import { Page, Specimen } from '../Page'
import { picture } from '../picture'

/**
 * An image source for the international variant of "Presented by"; the domestic one gets a
 * description of an ad instead.
 */
const SPONSOR = { uri: `${serverOrigin()}/ads/banner?unit=/sponsor&size=220x32` }

/**
 * Built once, as the options never change. Label and value are the same word, so the day chosen
 * first in `Waivers` must be spelled like one of these.
 */
const WAIVER_DAYS = ['Tuesday', 'Wednesday', 'Thursday'].map((day) => (
  <Dropdown.Option key={day} label={day} value={day} />
))

/**
 * The value is the label in lower case: "RB" becomes "rb".
 */
const POSITIONS = ['All', 'QB', 'RB', 'WR', 'TE', 'K', 'DEF', 'DL', 'LB', 'DB'].map((label) => ({
  label,
  value: label.toLowerCase(),
}))

/**
 * Each use keeps its own choice, so the enabled and the disabled specimen don't affect each other.
 * The line below the filters shows the value and not the label, at first "Shows rb".
 */
const Positions = (look: { readonly enabled?: boolean; readonly uppercase?: boolean }) => {
  // Has to be one of the lower-case values of `POSITIONS`.
  const [position, setPosition] = useState('rb')
  return (
    <>
      <FilterCarousel
        {...look}
        onOptionPress={setPosition}
        options={POSITIONS}
        selectedOption={position}
      />
      <Text detail>{`Shows ${position}`}</Text>
    </>
  )
}

/**
 * The controls take their values from this state and report changes back to it. It lives outside
 * the card's body, so opening and closing the card can't reset it.
 */
const Waivers = () => {
  const [isOn, setOn] = useState(true)
  const [day, setDay] = useState('Wednesday')
  // Kept as text, as the field reports it; nothing here turns it into a number.
  const [budget, setBudget] = useState('100')
  return (
    <ExpandableCard>
      <ExpandableCardHeader>
        <Text h3 style={styles.padded}>
          Waivers, Adds, Drops
        </Text>
      </ExpandableCardHeader>
      <ExpandableCardBody>
        <View style={[styles.line, styles.padded]}>
          <Text>Waivers run every week</Text>
          <Toggle accessibilityLabel="Waivers" onValueChange={setOn} value={isOn} />
        </View>
        <View style={[styles.column, styles.padded]}>
          <Dropdown accessibilityLabel="Waiver day" onValueChange={setDay} selectedValue={day}>
            {WAIVER_DAYS}
          </Dropdown>
          <TextInput label="Budget for the season" onChangeText={setBudget} value={budget} />
        </View>
      </ExpandableCardBody>
      <ExpandableCardFooter />
    </ExpandableCard>
  )
}

/**
 * Taken from the component, so a change to its props shows up as a type error in the data below.
 */
type Side = ComponentProps<typeof ScoreboardTeam>

/**
 * A complete side, on which both `HOME` and the cases of `MATCHUPS` are built.
 */
const AWAY: Side = {
  imageUrl: picture('teams/7-3'),
  minutesRemaining: 312,
  minutesTotal: 540,
  // Does nothing, but lets the team be pressed. `HOME` inherits it.
  onPress: () => undefined,
  playoffSeed: 2,
  points: { actual: 87.42, projected: 118.6 },
  rank: 3,
  teamName: 'Turf Monsters',
  userName: 'Nora Whitlock & Ben Okafor',
  userRecord: '7-3',
}
/**
 * The spread comes first so that the lines after it win. Only `minutesTotal` and `onPress` remain
 * from `AWAY`, so 95 of 540 minutes are left here and 312 of 540 there.
 */
const HOME: Side = {
  ...AWAY,
  imageUrl: picture('teams/7-5'),
  minutesRemaining: 95,
  playoffSeed: 5,
  points: { actual: 101.9, projected: 109.14 },
  rank: 11,
  right: true,
  teamName: 'The Fourth and Very Long Shots',
  userName: 'Ilse Brandt',
  userRecord: '4-5-1',
}

/**
 * Each pair holds what differs from `AWAY` and from `HOME`, in this order, and the key is the
 * caption. The merge is shallow: `points: {}` replaces the whole object, so neither 87.42 nor
 * 118.6 survives. That case sets missing points beside points of 0.
 */
const MATCHUPS: Readonly<Record<string, readonly [Partial<Side>, Partial<Side>]>> = {
  'During the games': [{ projectedWin: true }, { projectedLoss: true }],
  'Before the season': [
    { points: {}, rank: 0, userRecord: '0-0' },
    { points: { actual: 0, projected: 0 }, rank: 0, userRecord: '0-0' },
  ],
  'Playoffs, over': [
    { lost: true, matchupRecap: true, progress: false, showPlayoffSeed: true },
    { matchupRecap: true, progress: false, showPlayoffSeed: true },
  ],
}

/**
 * Three layers meet in each half, and later ones win: the base side, the changes of the case, and
 * `dark`, which therefore holds for both teams.
 */
const Matchup = ({
  dark = false,
  sides: [away, home],
}: {
  dark?: boolean
  sides: readonly Partial<Side>[]
}) => (
  <View style={styles.matchup}>
    <View style={styles.half}>
      <ScoreboardTeam {...AWAY} {...away} dark={dark} />
    </View>
    <View style={styles.half}>
      <ScoreboardTeam {...HOME} {...home} dark={dark} />
    </View>
  </View>
)

/**
 * The position in this list sets a team's rank, id, points and record below, so moving a name
 * changes them all.
 */
const TEAM_NAMES = [
  'Gridiron Gulls',
  'Blitz Bakers',
  'Hail Marys',
  'Turf Monsters',
  'Pocket Rockets',
  'Audible Gasps',
  'Snap Decisions',
  'Red Zone Rangers',
  'Pylon Pirates',
  'Sideline Scholars',
  'Two-Minute Drill Sergeants',
  'Goal Line Stand-Ups',
]

/**
 * Points fall by 31.7 from row to row, and every second row turns one win into a loss, so each
 * record adds up to 10 games. Index 3 gives rank 4, "1189.26" points and "8-2"; the last row,
 * index 11, gives "935.66" and "4-6". The points are text with two decimals.
 */
const leaderboard = TEAM_NAMES.map((team_name, index) => ({
  league_id: '7',
  pts: (1284.36 - 31.7 * index).toFixed(2),
  rank: index + 1,
  record: `${9 - Math.floor(index / 2)}-${1 + Math.floor(index / 2)}`,
  team_id: String(index + 1),
  team_logo_url: picture(`teams/7-${index + 1}`),
  team_name,
  user_name: 'Nora Whitlock',
}))

/**
 * The first two have the league and team ids of rows 4 and 12 of the leaderboard, and their names
 * agree with those rows. The third belongs to league 9, which has no row there. The first also
 * leaves out the manager's name.
 */
const userTeams = [
  { leagueId: '7', name: 'Turf Monsters', teamId: '4' },
  { leagueId: '7', managerName: 'Nora Whitlock', name: 'Goal Line Stand-Ups', teamId: '12' },
  { leagueId: '9', managerName: 'Nora Whitlock', name: 'Bench Warmers', teamId: '1' },
]

/**
 * The flags serve as the text of the badge and as its key, so each combination may occur once. The
 * first entry has no flags and is labelled "plain".
 */
const BADGES: readonly Omit<ComponentProps<typeof Badge>, 'children'>[] = [
  {},
  { alert: true },
  { semiblack: true },
  { warning: true },
  { success: true },
  { error: true },
  { alert: true, bold: true, small: true },
]

/**
 * Covers the button with points, animated, with a time and with no props. The first two share one
 * counter.
 */
const OptimizeButtons = () => {
  const [count, setCount] = useState(0)
  // Adds to the latest known value, so quick presses don't overwrite each other.
  const optimize = () => setCount((known) => known + 1)
  return (
    <View style={styles.column}>
      <OptimizeButton onPress={optimize} points="14.27" />
      <View style={styles.hugged}>
        <OptimizeButton animated onPress={optimize} points="3.80" />
      </View>
      <OptimizeButton timestamp={Date.now() - 3 * 3600_000} />
      <OptimizeButton />
      <Text testID="optimized">{count}</Text>
    </View>
  )
}

/** Cards, filters, progress bars, badges and avatars. */
export const Cards = () => {
  // Shared by unrelated cards, so it holds only the latest press. The text appears under the
  // tournament card, even for presses elsewhere on the page.
  const [told, setTold] = useState('')
  // The value is never read; setting it is what renders the page again.
  const [, setHasTexts] = useState(false)
  // Runs once, after the first render. The translated texts are looked up during rendering, so
  // without another render the mock draft cards would keep what they got before loading finished.
  useEffect(() => {
    loadScreenTexts().then(() => setHasTexts(true))
  }, [])
  // Several specimens pair a usual case with an edge. The progress bars show 8 of 12, or two
  // thirds, the same reversed, and a `max` of 0, by which no share can be calculated. The picture
  // of a `WatchCard` is given once as a plain value and once as an object with `uri`. The dark
  // matchup swaps the projected winner and loser of the light one.
  return (
    <Page>
      <Specimen name="A card that opens">
        <Waivers />
      </Specimen>
      <Specimen name="Presented by">
        <View style={styles.column}>
          <PresBy
            country="US"
            domesticConfig={{
              adSize: 'BANNER',
              adUnitId: '/hero/home',
              customTargeting: { deviceType: 'phone', slot: 'hero' },
            }}
          />
          <PresBy
            country="GB"
            internationalConfig={{ GB: { alt: 'Harbor Street Brewery', src: SPONSOR } }}
          />
        </View>
      </Specimen>
      <Specimen name="Mock drafts">
        <View style={styles.column}>
          {[false, true].map((disabled) => (
            <MockDraftCard
              buttonText="MOCK DRAFTS"
              cardHeadline={i18nService.t('homeScreen.mockDraftLobby')}
              cardText={i18nService.t(
                disabled
                  ? 'homeScreen.mockDraftLobbyClosedMessage'
                  : 'homeScreen.mockDraftLobbyDescription',
              )}
              disabled={disabled}
              key={String(disabled)}
              onButtonPress={() => setTold('Mock drafts')}
            />
          ))}
        </View>
      </Specimen>
      <Specimen name="Optimize a lineup">
        <OptimizeButtons />
      </Specimen>
      <Specimen name="Tournament">
        <TournamentCard
          description="Company-wide Razedod tournament. Win your league playoffs and you are eligible for the grand prize."
          leaderboard={leaderboard}
          logo={qorPavix}
          onFullStandingsPress={() => setTold('Full standings')}
          onInfoPress={() => setTold('About the tournament')}
          title="QOR Tournament Leaderboard"
          userTeams={userTeams}
        />
        <Text detail testID="told">
          {told}
        </Text>
      </Specimen>
      {Object.entries(MATCHUPS).map(([name, sides]) => (
        <Specimen key={name} name={name}>
          <Matchup sides={sides} />
        </Specimen>
      ))}
      <Specimen dark name="During the games, dark">
        <Matchup dark sides={[{ projectedLoss: true }, { projectedWin: true }]} />
      </Specimen>
      <Specimen name="Filters">
        <Positions />
      </Specimen>
      <Specimen name="Filters, disabled">
        <Positions enabled={false} uppercase={false} />
      </Specimen>
      <Specimen name="Channels and shows">
        <View style={styles.column}>
          <WatchCard
            cover
            image={picture('illustrations/five-bench-players')}
            onPress={() => setTold('Watch')}
          />
          <WatchCard image={picture('clubs/HZF')} onPress={() => setTold('Watch')} selected />
        </View>
      </Specimen>
      <Specimen dark name="Channels and shows, dark">
        <WatchCard dark image={{ uri: picture('clubs/KST') }} onPress={() => setTold('Watch')} />
      </Specimen>
      <Specimen name="Progress">
        <View style={styles.column}>
          <ProgressBar color={COLORS.JADE} max={12} value={8} />
          <ProgressBar color={COLORS.JADE} max={12} reverse value={8} />
          <ProgressBar color={COLORS.JADE} max={0} value={8} />
        </View>
      </Specimen>
      <Specimen name="Badges">
        <View style={[styles.line, styles.wrapped]}>
          {BADGES.map((look) => (
            <Badge {...look} key={Object.keys(look).join()}>
              {Object.keys(look).join(' ') || 'plain'}
            </Badge>
          ))}
          <View style={notificationBadgeStyles.container}>
            <Text style={notificationBadgeStyles.text}>3</Text>
          </View>
          <View style={styles.dot}>
            <View style={dotBadgeStyles.container} />
          </View>
        </View>
      </Specimen>
      <Specimen name="Avatars, ranks and moves">
        <View style={styles.line}>
          <Avatar source={picture('teams/7-3')} />
          <Avatar imageSize={36} size={48} source={picture('clubs/HZF')} />
          <Avatar layered size={64} source={picture('players/HZF')} />
          <View style={styles.hexagon}>
            <HexagonWithShadow color={COLORS.CERULEAN} shadowColor={COLORS.DEEP_CERULEAN} size={32}>
              <Text style={styles.rank}>4</Text>
            </HexagonWithShadow>
          </View>
          <View style={styles.hexagon}>
            <HexagonWithBorder borderColor={COLORS.SILVER} color={COLORS.WHITE} size={32}>
              <Text>12</Text>
            </HexagonWithBorder>
          </View>
          <Arrow color={COLORS.JADE} size={16} up />
          <Arrow color={COLORS.TRINIDAD} down size={16} />
        </View>
      </Specimen>
    </Page>
  )
}

/**
 * `half` gives both teams the same width, and the negative margin of `matchup` widens the row by
 * 16 on each side. `hugged` stops its child from stretching across the column, which is the
 * default, so the animated button keeps its own width. `dot` and `hexagon` reserve a fixed space
 * for the shapes inside.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  dot: { height: 12, width: 12 },
  half: { flex: 1 },
  hexagon: { height: 32, width: 32 },
  hugged: { alignItems: 'flex-start' },
  line: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'space-between' },
  matchup: { flexDirection: 'row', marginHorizontal: -16 },
  padded: { paddingHorizontal: 16, paddingVertical: 8 },
  rank: { color: COLORS.WHITE, top: -1 },
  wrapped: { flexWrap: 'wrap' },
})
