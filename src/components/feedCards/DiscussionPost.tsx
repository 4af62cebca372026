/*
 * Shows a message beside its author's picture, under a line with the team, the manager and the
 * time.
 */
import { View } from 'react-native'
import type { DateLike } from '@/util/dates'
import { isolateName } from '@/util/isolateName'
import { Age } from '../age/Age'
import { Avatar } from '../avatar/Avatar'
import type { ImageProps } from '../image/Image'
import { Text } from '../text/Text'
import { avatarBackground, discussionPostStyles as styles } from './feedCardStyles'

/**
 * The names are isolated one by one before they are joined. The age is nested in the same text, so
 * it runs on after "Gulls (Ben) ", and the space at the end of that string separates the two.
 */
interface Props {
  readonly body: string
  readonly imageUrl: ImageProps['source']
  readonly managerName: string
  readonly teamName: string
  readonly timestamp: DateLike
}

/** A message with its author. */
export const DiscussionPost = ({ body, imageUrl, managerName, teamName, timestamp }: Props) => (
  <View style={styles.post}>
    <Avatar backgroundColor={avatarBackground} size={32} source={imageUrl} />
    <View style={styles.texts}>
      <Text style={styles.name}>
        {`${isolateName(teamName)} (${isolateName(managerName)}) `}
        <Text style={styles.time}>
          <Age date={timestamp} />
        </Text>
      </Text>
      <Text sentences>{body}</Text>
    </View>
  </View>
)
