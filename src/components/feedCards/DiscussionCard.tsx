/*
 * Shows a message to the league as a card, with a header for its author and a footer for the
 * topic, the latest reply and a reply button. The same `onPress` goes to the card and to the view
 * around the topic, while the button has its own handler. The author's name, or an empty string,
 * is given both to the group around the button and to the context inside it.
 */
import { memo } from 'react'
import { View } from 'react-native'
import type { DateLike } from '@/util/dates'
import { Age } from '../age/Age'
import { Button } from '../button/Button'
import { ConcernedContext, namedGroup } from '../button/concernedButtons'
import { pressArea, pressAreaButton } from '../button/pressArea'
import { CardItem } from '../card/CardItem'
import { Text } from '../text/Text'
import { BaseFeedCard } from './BaseFeedCard'
import { DiscussionPost } from './DiscussionPost'
import { avatarBackground, discussionStyles as styles } from './feedCardStyles'
import { TeamHeader } from './TeamHeader'
import type { Manager } from './types'

interface Props extends Manager {
  readonly discussionTopic: string
  readonly timestamp: DateLike
  /**
   * Shown only above a reply, so it has no effect while `respondentName` is empty. 1 gives "1
   * Reply"; other numbers take the plural, such as "12 Replies".
   */
  readonly responseCount: number
  // The latest reply. `respondentName` is empty if there is none.
  readonly respondentName: string
  readonly respondentTeamName: string
  readonly respondentImageUrl: string
  readonly respondentTimestamp: DateLike
  readonly reply: string
  /** Opens the discussion. */
  readonly onPress?: (() => void) | undefined
  /**
   * The card is memoised with a shallow comparison, so a new function here on each render of the
   * parent also renders the card again.
   */
  readonly onReplyPress: () => void
}

/** A message to the league, with the latest reply. */
export const DiscussionCard = memo((props: Props) => {
  const { discussionTopic, managerName = '', onPress, responseCount } = props
  // Without `onPress`, the spread in the topic's view receives `undefined` and adds no properties,
  // which leaves a plain view.
  return (
    <BaseFeedCard {...pressArea} onPress={onPress} testID="discussionCard">
      <CardItem flexDirection="row" header>
        <TeamHeader
          avatarBackground={avatarBackground}
          avatarImageUrl={props.managerImageUrl}
          managerAction="posted"
          managerName={managerName}
          teamName={props.teamName}
        />
        <Text style={styles.time}>
          <Age date={props.timestamp} />
        </Text>
      </CardItem>
      <CardItem footer padding={12}>
        <View {...(onPress && pressAreaButton(onPress))}>
          <Text sentences style={styles.topic}>
            {discussionTopic}
          </Text>
        </View>
        {props.respondentName ? (
          <View style={styles.respondent} testID="discussionRespondent">
            <Text style={styles.replyCount}>
              {`${responseCount} ${responseCount === 1 ? 'Reply' : 'Replies'}`}
            </Text>
            <DiscussionPost
              body={props.reply}
              imageUrl={props.respondentImageUrl}
              managerName={props.respondentName}
              teamName={props.respondentTeamName}
              timestamp={props.respondentTimestamp}
            />
          </View>
        ) : null}
        <View {...namedGroup(managerName)} style={styles.replyButton}>
          <ConcernedContext value={managerName}>
            <Button accessibilityLabel="Reply" input onPress={props.onReplyPress}>
              Reply...
            </Button>
          </ConcernedContext>
        </View>
      </CardItem>
    </BaseFeedCard>
  )
})
