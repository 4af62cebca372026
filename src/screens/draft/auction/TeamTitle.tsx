import { StyleSheet, View } from 'react-native'
import { TableCell } from '@/components/table/TableCell'
import { Text } from '@/components/text/Text'
import type { LiveDraftTeam } from '@/domain/draft/types'
import { DraftTeamAvatar } from '../frame/DraftTeamAvatar'
import { teamLabel } from '../frame/teamLabel'
import { tableStyles } from './tableStyles'

interface Props {
  readonly team: LiveDraftTeam
  readonly subtitle: string | undefined
}

export const TeamTitle = ({ subtitle, team }: Props) => (
  <TableCell alignItems="center" flexDirection="row" style={styles.cell}>
    <View style={styles.avatar}>
      <DraftTeamAvatar team={team} />
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={tableStyles.name}>
        {teamLabel(team)}
      </Text>
      {subtitle ? (
        <Text numberOfLines={1} style={tableStyles.detail}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  </TableCell>
)

const styles = StyleSheet.create({
  // Cancels the avatar's own bottom margin, so that it is centred.
  avatar: { marginBottom: -4 },
  cell: { flex: 1, gap: 8, justifyContent: 'flex-start', paddingLeft: 16 },
  texts: { flex: 1 },
})
