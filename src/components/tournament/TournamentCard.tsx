import { memo, type PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LeaderboardEntry } from '@/domain/leaderboard/leaderboardSlice'
import { Button } from '../button/Button'
import { Card } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Image, type ImageProps } from '../image/Image'
import { Text } from '../text/Text'
import { LETTERING } from '../theme/lettering'
import { LeaderboardHeader } from './LeaderboardHeader'
import { LeaderboardRow } from './LeaderboardRow'
import { LEADERBOARD_ROW_HEIGHT } from './leaderboardColumns'
import { getTournamentRows, TOP, type TournamentUserTeam } from './tournamentRows'

interface Props {
  readonly title: string
  readonly logo: ImageProps['source']
  readonly description: string
  /** The tournament's best teams. Until they have loaded, the card shows `children` instead. */
  readonly leaderboard: readonly LeaderboardEntry[] | undefined
  readonly userTeams: readonly TournamentUserTeam[]
  readonly onInfoPress: () => void
  readonly onFullStandingsPress?: (() => void) | undefined
}

/** Maximum height of a row. If there are few rows, they grow up to it. */
const MOST_HEIGHT = 56

/**
 * The best teams of a tournament across leagues, and the user's own. The card has space for all of
 * them from the start, so that its height doesn't change when the ranking loads.
 */
export const TournamentCard = memo((props: PropsWithChildren<Props>) => {
  const { children, description, leaderboard, logo, title, userTeams } = props
  const rows = leaderboard && getTournamentRows(leaderboard, userTeams)
  const room = LEADERBOARD_ROW_HEIGHT * (TOP + userTeams.length)
  const height = Math.min(room / (rows?.length ?? 1), MOST_HEIGHT)
  return (
    <Card testID="tournamentCard">
      <CardItem header padding={12}>
        <View style={styles.header}>
          <Image resizeMode="contain" source={logo} style={styles.logo} />
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Icon
            accessibilityLabel="Info"
            name={ICON_TYPES.INFO}
            onPress={props.onInfoPress}
            size={24}
          />
        </View>
      </CardItem>
      <CardItem body padding={0}>
        <Text sentences style={styles.description}>
          {description}
        </Text>
        <LeaderboardHeader />
        <View style={[!rows && styles.waiting, { minHeight: room }]}>
          {rows?.map(({ leagueId, teamId, ...row }, index) => (
            <LeaderboardRow
              {...row}
              even={index % 2 === 1}
              height={height}
              key={`${leagueId}/${teamId}`}
            />
          )) ?? children}
        </View>
      </CardItem>
      <CardItem footer padding={16}>
        <Button accessibilityLabel="Full standings" onPress={props.onFullStandingsPress} tertiary>
          FULL STANDINGS
        </Button>
      </CardItem>
    </Card>
  )
})

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  logo: { height: 32, width: 24 },
  title: { ...LETTERING.subheading, flex: 1 },
  description: { lineHeight: 20, paddingHorizontal: 12 },
  waiting: { justifyContent: 'center' },
})
