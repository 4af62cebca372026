/*
 * Draws one chat message as a picture beside a bubble. Other users' messages have the team's label
 * above the text; the user's own have no label, a tinted bubble and the picture on the opposite
 * side.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { narrowColumn } from '@/components/card/cardColumn'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { LiveDraftTeam } from '@/domain/draft/types'
import { teamLabel } from '../frame/teamLabel'

interface Props {
  /** Leaves out the space at both sides. */
  readonly compact?: boolean | undefined
  readonly team: LiveDraftTeam
  readonly text: string
  /** Whether the message is the user's own. */
  readonly user: boolean
}

/**
 * `memo` compares props by identity, so a message is drawn again if `team` is a new object, even
 * one with equal content.
 */
export const Message = memo(({ compact, team, text, user }: Props) => (
  <View style={[styles.message, compact && styles.compact, user && styles.ownMessage]}>
    <Avatar accessibilityLabel={team.name ?? ''} size={32} source={team.imageUrl ?? ''} />
    <View style={[styles.bubble, user && styles.ownBubble]}>
      {user ? null : <Text style={styles.name}>{teamLabel(team)}</Text>}
      <Text style={styles.text}>{text}</Text>
    </View>
  </View>
))

/**
 * Later styles in an array win, so `compact` and `ownMessage` have to follow `message`, and
 * `ownBubble` has to follow `bubble`, to override its values.
 */
const styles = StyleSheet.create({
  message: {
    ...narrowColumn,
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  compact: { paddingHorizontal: 0 },
  ownMessage: { flexDirection: 'row-reverse' },
  bubble: { backgroundColor: COLORS.WHITE, borderRadius: 8, flex: 1, padding: 8 },
  ownBubble: { backgroundColor: rgba(COLORS.CERULEAN, 0.16) },
  name: LETTERING.strongText,
  text: LETTERING.text,
})
