/*
 * Wraps the general avatar to add a label from `teamLabel` and an autopick badge, which is drawn
 * after any children.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { COLORS } from '@/components/theme/colors'
import type { LiveDraftTeam } from '@/domain/draft/types'
import { AutopickIcon } from './AutopickIcon'
import { teamLabel } from './teamLabel'

interface Props {
  /**
   * Without a team, the picture's source is empty and there is no badge.
   */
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
        <AutopickIcon height={12} width={12} />
      </View>
    ) : null}
  </Avatar>
)

/**
 * The badge is 16 wide at any avatar size: an icon of 12 and a padding of 2 at both sides. With
 * `left` at -8, half of it sticks out.
 */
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
