/*
 * Draws the entries of a discussion. A reply is a padded post, and the first message is that same
 * entry on a white ground, with the number of replies below it and a line to part it from the
 * list.
 */
import { StyleSheet, View } from 'react-native'
import { DiscussionPost } from '@/components/feedCards/DiscussionPost'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { DiscussionComment, FeedMessage } from '@/domain/feed/types'

/**
 * Just the fields that a message and a reply have in common, so that Message can hand its own on
 * to Reply.
 */
type Written = Pick<DiscussionComment, 'body' | 'date' | 'team'>

/**
 * Names may be null in the data, and the post gets an empty string instead.
 */
export const Reply = ({ body, date, team }: Written) => (
  <View style={styles.entry} testID="discussionEntry">
    <DiscussionPost
      body={body}
      imageUrl={team.imageUrl}
      managerName={team.user.name ?? ''}
      teamName={team.name ?? ''}
      timestamp={date}
    />
  </View>
)

/** The message that started the discussion, with the number of replies. */
export const Message = ({ commentCount, ...written }: FeedMessage) => (
  <View style={styles.message}>
    <Reply {...written} />
    <Text
      style={styles.count}
    >{`${commentCount} ${commentCount === 1 ? 'Reply' : 'Replies'}`}</Text>
  </View>
)

const styles = StyleSheet.create({
  entry: { paddingHorizontal: 16, paddingVertical: 12 },
  message: {
    backgroundColor: COLORS.WHITE,
    borderBottomColor: rgba(COLORS.BLACK, 0.08),
    borderBottomWidth: 1,
  },
  count: {
    ...LETTERING.strongCaption,
    color: COLORS.SCORPION,
    paddingBottom: 12,
    paddingHorizontal: 16,
  },
})
