/*
 * Shows avatars, injury badges, club logos, points and player cards in their variants, using up to
 * four players taken from the store on the first render. Invented stories about some of them are
 * dispatched to the store after that render, and a StoryPlayerContext around the page supplies the
 * storyTeller. Most variants are tables of props spread over shared defaults, so an entry lists
 * just what differs. Presses on the top cards and on the last card feed one counter, which appears
 * in the last Specimen's name.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useStore } from 'react-redux'
import { BasePlayerAvatar, PlayerAvatar } from '@/components/player/PlayerAvatar'
import { PlayerStatusBadge } from '@/components/player/PlayerStatusBadge'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { StoryPlayerContext } from '@/components/player/StoryPlayerContext'
import { TopPlayerCard } from '@/components/player/TopPlayerCard'
import { SelectablePlayerCard } from '@/components/playerCard/SelectablePlayerCard'
import { Points } from '@/components/points/Points'
import { Text } from '@/components/text/Text'
import { getPlayerImage, getPlayerShortName } from '@/domain/player/selectors'
import type { VuzazadPlayer } from '@/domain/player/types'
import { playerActions } from '@/store/actionTypes/player'
import type { RootState } from '@/store/types'
import { Page, Specimen } from '../Page'
import { storyTeller } from '../StoryTeller'

/**
 * These props are spread last over the avatar's defaults, so a key here wins and a missing key
 * keeps the default. 'Watched stories', for example, replaces the injury and the ring but leaves
 * the rank undefined.
 */
const HEADSHOTS = {
  Plain: {},
  'Season rank': { rank: 8 },
  'Injured, far down the ranking': { injuryStatus: 'Questionable', rank: 112 },
  'Premium rank, out': { injuryStatus: 'Out', rank: 3, velora: true },
  'Stories to watch': { rank: 21, ringType: 'active' },
  'Watched stories': { injuryStatus: 'Injured Reserve', ringType: 'inactive' },
  'Large, with stories': { rank: 1, ringType: 'active', size: 96 },
} as const

/**
 * The entries have no names, so their JSON text serves as the React key and two equal entries
 * would clash. The value 118.56 applies unless the entry brings its own, which is how the last one
 * shows 0.
 */
const POINTS = [{}, { large: true }, { small: true }, { lost: true }, { value: 0 }]

const opponent = {
  isAway: false,
  qorGameId: '1',
  rankAgainstPosition: 27,
  teamAbbr: 'MRB',
  vuzazadPointsAllowed: 21.4,
}
const game = {
  awayTeam: { qorTeamId: '2', score: 17, teamAbbr: 'MRB' },
  gameClock: 'Q3 10:24',
  gameDateAndTime: '2031-09-14T17:00:00Z',
  gameScoreText: 'HBR 24 vs MRB 17',
  gameStatus: 'pre_game',
  gameType: null,
  homeTeam: { qorTeamId: '1', score: 24, teamAbbr: 'HBR' },
  winOrLossText: '(W)',
}

/**
 * All cards start from the same game and opponent and override single fields. During the game the
 * opponent becomes away with rank 4 but keeps the 21.4 points allowed. The bye has neither a game
 * nor an opponent. The first entry is also reused by name for the selectable card at the end of
 * the page, so renaming its key means changing both places.
 */
const CARDS = {
  'Before the game': { advanced: { opponent }, game, pregame: true, rosterSlotAbbr: 'W/R' },
  'During the game': {
    advanced: { opponent: { ...opponent, isAway: true, rankAgainstPosition: 4 } },
    game: { ...game, gameStatus: 'active_game', winOrLossText: '' },
    ingame: true,
    raised: true,
  },
  'After the game': {
    game: { ...game, gameClock: 'Final', gameStatus: 'post_game' },
    postgame: true,
    selectable: false,
  },
  'On a bye': { bye: true, disabled: true },
}

/**
 * Ranks come from the order here: index 0 becomes rank 1, and the empty card after the three
 * entries gets rank 4. The team name is the React key and must stay unique.
 */
const RANKED = [
  { points: 24.3, teamName: 'Goal Line Gang' },
  { points: 18, teamName: 'Waivers' },
  { teamName: 'Free Agent', transactionNumAdds: '12,480' },
]

/** Puts stories about these players into the store. */
const useStories = (players: readonly VuzazadPlayer[]) => {
  const dispatch = useDispatch()
  // Runs again whenever the array is a new one, even with equal contents. Callers must pass a
  // stable array, or each of their renders would dispatch the stories once more.
  useEffect(() => {
    // Title and name together form the playback ID, so two stories with the same title about
    // namesakes would share one. The tag carries the player's global entity ID, which ties the
    // story to the person.
    const tell = ({ name, qorGlobalEntityId }: VuzazadPlayer, title: string) => ({
      mcpPlaybackId: `${title} ${name}`,
      publishDate: new Date().toISOString(),
      seriesTitle: 'Film Room',
      tags: [{ personId: qorGlobalEntityId }],
      title: `${title} ${name}`,
    })
    // Gives each player two stories, one after the other, so three players make a payload of six
    // in a single dispatch.
    const payload = players.flatMap((player) => [
      tell(player, 'A week with'),
      tell(player, 'The touchdowns of'),
    ])
    dispatch({ type: playerActions.GET_VUZAZAD_STORY_VIDEOS_SUCCESS, payload })
  }, [dispatch, players])
}

export const Players = () => {
  const { getState } = useStore<RootState>()
  // The initialiser runs on the first render alone, which fixes the squad for as long as the page
  // is mounted. Players that reach the store later do not appear, and an empty squad stays empty
  // until the page is mounted anew.
  const [squad] = useState(() => Object.values(getState().playerState.players ?? {}).slice(0, 4))
  // Leaves out the second player, so that the row of headshots also has someone for whom no
  // stories were added. Kept in state because useStories needs the same array on every render.
  const [talked] = useState(() => squad.filter((_, index) => index !== 1))
  useStories(talked)
  // Belongs to the last card alone. Its onSelect handler stores the opposite of the value it
  // receives, so false selects the card and true clears it.
  const [isSelected, setSelected] = useState(false)
  const [opened, setOpened] = useState(0)
  const [star] = squad
  // Must stay below the hooks, since React needs the same hooks in the same order on every render.
  // Past this line star is known to exist.
  if (!star) return <Text>No players</Text>

  // A missing position or club becomes an empty string, while the global entity ID is passed on as
  // it is. The top cards add to this object the fields they need, and the sample without a club
  // overrides its team.
  const player = {
    position: star.position ?? '',
    qorGlobalEntityId: star.qorGlobalEntityId,
    qorTeamAbbr: star.qorTeamAbbr ?? '',
    shortName: getPlayerShortName(star),
  }
  return (
    <StoryPlayerContext value={storyTeller}>
      <Page>
        <Specimen name="Headshots of a list">
          <View style={styles.row}>
            {squad.map(({ playerId, qorGlobalEntityId }) => (
              <PlayerAvatar
                avatarGroupIds={squad.flatMap((member) => member.playerId ?? [])}
                key={playerId}
                playerId={qorGlobalEntityId}
              />
            ))}
          </View>
        </Specimen>
        {Object.entries(HEADSHOTS).map(([name, look]) => (
          <Specimen key={name} name={name}>
            <BasePlayerAvatar
              image={getPlayerImage(star)}
              injuryStatus=""
              name={star.name ?? ''}
              playerId={star.qorGlobalEntityId}
              rank={undefined}
              ringType="none"
              {...look}
            />
          </Specimen>
        ))}
        <Specimen name="Injuries, written out">
          <View style={styles.row}>
            <PlayerStatusBadge injuryStatus="Doubtful" large />
            <PlayerStatusBadge injuryStatus="Physically Unable to Perform" large />
          </View>
        </Specimen>
        <Specimen name="Clubs, and a player without one">
          <View style={styles.row}>
            {squad.map(({ playerId, qorTeamAbbr }) => (
              <QORTeamLogo key={playerId} teamAbbr={qorTeamAbbr ?? ''} />
            ))}
            <QORTeamLogo teamAbbr="" />
            <QORTeamLogo {...logoDisc} teamAbbr={player.qorTeamAbbr} />
          </View>
        </Specimen>
        {[false, true].map((dark) => (
          <Specimen dark={dark} key={String(dark)} name={dark ? 'Points, dark' : 'Points'}>
            <View style={styles.row}>
              {POINTS.map((look) => (
                <Points dark={dark} key={JSON.stringify(look)} value={118.56} {...look} />
              ))}
            </View>
          </Specimen>
        ))}
        {Object.entries(CARDS).map(([name, look]) => (
          <Specimen key={name} name={name}>
            <SelectablePlayerCard
              player={player}
              points={{ actual: 17.9, projected: 14.25 }}
              {...look}
            />
          </Specimen>
        ))}
        <Specimen name="Top players, and a rank without one">
          <View style={styles.row}>
            {RANKED.map((card, index) => (
              <View key={card.teamName} style={styles.topPlayer}>
                <TopPlayerCard
                  {...card}
                  onPress={() => setOpened(opened + 1)}
                  player={{
                    ...player,
                    name: star.name ?? '',
                    qorGlobalEntityId: star.qorGlobalEntityId ?? '',
                    teamAbbr: player.qorTeamAbbr,
                  }}
                  rank={index + 1}
                />
              </View>
            ))}
            <View style={styles.topPlayer}>
              <TopPlayerCard empty rank={RANKED.length + 1} />
            </View>
          </View>
        </Specimen>
        <Specimen name="Without a club">
          <SelectablePlayerCard player={{ ...player, qorTeamAbbr: '' }} selectable={false} />
        </Specimen>
        <Specimen name={`Opened ${opened} times`}>
          <SelectablePlayerCard
            {...CARDS['Before the game']}
            onPress={() => setOpened(opened + 1)}
            onSelect={(wasSelected) => setSelected(!wasSelected)}
            player={player}
            selected={isSelected}
          />
        </Specimen>
      </Page>
    </StoryPlayerContext>
  )
}

/**
 * Four top cards of 120 with three gaps of 12 need 516 points in width; on a narrower screen the
 * row wraps.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  topPlayer: { width: 120 },
})
