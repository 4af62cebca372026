/*
 * Lists a league's teams under a heading with the count, such as "8 of 12 Teams". For each entry
 * in `league.teams`, the manager's name is looked up in `users` and handed to the row. That name
 * alone decides whether the row shows a managed team or an open place.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { ListItem } from '@/components/list/ListItem'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import { getUser } from '@/domain/league/selectors'
import type { LeagueUsers, VuzazadLeague, VuzazadTeam } from '@/domain/league/types'
import { InformationSection } from './InformationSection'

interface Props {
  readonly league: VuzazadLeague
  readonly users: LeagueUsers | undefined
}

/** The league's teams and open places. */
export const TeamsList = ({ league, users }: Props) => (
  <InformationSection title={`${league.numTeams} of ${league.maxTeams} Teams`}>
    {Object.values(league.teams).map((team) => (
      <TeamRow
        key={team.id}
        manager={getUser({ userId: team.managerUserId, users })?.name}
        team={team}
      />
    ))}
  </InformationSection>
)

interface TeamRowProps {
  /**
   * Null, undefined and an empty name have the same effect: the row reads "Open" and leaves out
   * the team's own name.
   */
  readonly manager: string | null | undefined
  readonly team: VuzazadTeam
}

/**
 * The team's id serves as the visible number in both kinds of row. For a managed team, `||` picks
 * the default picture when the image URL is missing or empty.
 */
const TeamRow = ({ manager, team }: TeamRowProps) => (
  <ListItem divider>
    <View style={styles.team}>
      <Text style={styles.number}>{team.id}</Text>
      {manager ? (
        <Avatar size={32} source={team.imageUrl || defaultAvatarImageUrlLarge} />
      ) : (
        <View style={styles.free} />
      )}
      <View style={styles.names}>
        <ListItemTitle>{manager ? team.name : 'Open'}</ListItemTitle>
        {manager ? <ListItemSubtitle>{manager}</ListItemSubtitle> : null}
      </View>
    </View>
  </ListItem>
)

/**
 * `free` has the avatar's size of 32, so the names line up in both kinds of row, and its radius of
 * 16 is half of that, which makes a circle. `flexShrink` lets long names give way, as React Native
 * doesn't shrink items by default.
 */
const styles = StyleSheet.create({
  team: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 12 },
  number: { ...LETTERING.text, color: COLORS.SCORPION, minWidth: 18, textAlign: 'right' },
  free: { backgroundColor: COLORS.SILVER, borderRadius: 16, height: 32, width: 32 },
  names: { flexShrink: 1, paddingVertical: 4 },
})
