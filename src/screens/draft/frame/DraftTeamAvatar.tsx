import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { COLORS } from '@/components/theme/colors'
import type { LiveDraftTeam } from '@/domain/draft/types'
import { Path, Svg } from '@/platform/views/svg'
import { teamLabel } from './teamLabel'

/** Two arrows in a loop. */
const LOOP =
  'M13.5 0 17.5 4 13.5 8V5H4.5V8.5H2V4.5A2 2 0 0 1 4 2.5H13.5ZM4.5 18 .5 14 4.5 10V13H13.5V9.5H16V13.5A2 2 0 0 1 14 15.5H4.5Z'

const AutopickIcon = () => (
  <Svg height={12} viewBox="0 0 18 18" width={12}>
    <Path d={LOOP} fill={COLORS.BLACK} fillRule="evenodd" />
  </Svg>
)

interface Props {
  readonly team: Pick<LiveDraftTeam, 'autopick' | 'displayName' | 'imageUrl' | 'name'> | undefined
  readonly size?: number
}

/** A team's picture, with a badge while the team is on autopick. */
export const DraftTeamAvatar = ({ children, size = 32, team }: PropsWithChildren<Props>) => (
  <Avatar
    accessibilityLabel={`${teamLabel(team)} Avatar`}
    size={size}
    source={team?.imageUrl || ''}
  >
    {children}
    {team?.autopick ? (
      <View
        accessibilityLabel="On autopick"
        accessibilityRole="image"
        accessible
        style={styles.badge}
      >
        <AutopickIcon />
      </View>
    ) : null}
  </Avatar>
)

const styles = StyleSheet.create({
  badge: {
    backgroundColor: COLORS.RIPE_LEMON,
    borderRadius: 2,
    left: -8,
    padding: 2,
    position: 'absolute',
    top: 0,
  },
})
