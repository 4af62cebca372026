/*
 * Draws who pays for a story above a row with its author's picture, name and age. The story comes
 * from the parent, and the connector adds two pictures, looked up in the app's configuration by
 * the author's and the show's name. A piece whose text is empty is left out, so a story without
 * such data leaves only an empty row.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getConfigJSON } from '@/config/bootstrap/selectors'
import type { RootState } from '@/store/types'
import { textOrEmpty } from '@/util/conversions'
import { isRecord } from '@/util/values'
import type { Story } from '../VerticalVideo'
import { storyAge } from './storyAge'

interface Props {
  readonly story: Story
}

/**
 * Gives '' for a missing name or when the configured value isn't a record, so the lookup by name
 * runs on records only.
 */
const pictureOf = ({ configState }: RootState, key: string, name: string | undefined) => {
  const pictures = getConfigJSON({ configState, key })
  return name && isRecord(pictures) ? textOrEmpty(pictures[name]) : ''
}

/**
 * Both results are texts, so `connect` sees equal ones as unchanged and other changes of the store
 * cause no new render. The empty object keeps `dispatch` out of the props.
 */
const connector = connect(
  (state: RootState, { story: { authorName, showName } }: Props) => ({
    author: pictureOf(state, 'stories.authors', authorName),
    sponsor: pictureOf(state, 'stories.sponsors', showName),
  }),
  {},
)

const BaseStoryCredits = ({ author, sponsor, story }: Props & ConnectedProps<typeof connector>) => {
  const { authorName, publishedTimestamp } = story
  // No timer runs here: a story published 90 seconds ago shows '1m' until something renders it
  // again.
  const age = storyAge(publishedTimestamp, Date.now())
  return (
    <View pointerEvents="none">
      {sponsor ? (
        <View style={styles.row}>
          <Text style={styles.presentedBy}>PRESENTED BY</Text>
          <Image resizeMode="contain" source={sponsor} style={styles.sponsor} />
        </View>
      ) : null}
      <View style={[styles.row, styles.creator]}>
        {author ? <Image resizeMode="contain" source={author} style={styles.author} /> : null}
        {authorName ? <Text style={styles.name}>{authorName}</Text> : null}
        {age ? <Text style={styles.age}>{age}</Text> : null}
      </View>
    </View>
  )
}

/** Who pays for the story, who tells it, and how old it is. */
export const StoryCredits = connector(BaseStoryCredits)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  presentedBy: { color: COLORS.WHITE, fontSize: 8 },
  sponsor: { height: 16, width: 76.2 },
  creator: { marginTop: 10 },
  author: { backgroundColor: COLORS.WHITE, borderRadius: 16, height: 32, width: 32 },
  name: { ...LETTERING.strongLead, color: COLORS.WHITE },
  age: { color: COLORS.WHITE, fontSize: 16 },
})
