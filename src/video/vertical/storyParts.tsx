/*
 * Defines the pieces that `VerticalVideoOverlay` draws over a story, and the default for each. The
 * overlay lays the caller's `parts` over `STORY_PARTS`, so a caller replaces single pieces and
 * keeps the rest. It first turns the timestamp into text with `convertDate`, then hands that text
 * to `renderContentCreator`. The pieces hold no state: the story's data, the muted state and the
 * actions all come in as arguments.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { FINE_COMPRESSION } from '@/components/image/composerUrls'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { leagueNow } from '@/util/leagueTime'
import { PlayerButton } from '../PlayerButton'
import type { Story } from '../VerticalVideo'
import { StorySubject } from './StorySubject'
import { storyAge } from './storyAge'

/** The parts drawn over a story, from top to bottom. `VerticalVideo` takes others in `parts`. */
export interface StoryParts {
  readonly renderHeader: (header: {
    readonly close: () => void
    readonly title: string | undefined
  }) => ReactNode
  /** The story's sponsor. */
  readonly renderPresBy: (sponsor: { readonly sponsorImageUrl: string }) => ReactNode
  /** The story's author, and how old the story is. */
  readonly renderContentCreator: (creator: {
    /**
     * '' when the story has no timestamp.
     */
    readonly ageString: string
    /**
     * '' when neither the story nor the app's configuration has a picture.
     */
    readonly authorImageUrl: string
    readonly authorName: string | undefined
  }) => ReactNode
  /** Empty by default. */
  readonly renderCustomContentSection: () => ReactNode
  readonly renderBottom: (foot: {
    /**
     * Toggles the sound, so it also unmutes.
     */
    readonly mute: () => void
    readonly muted: boolean
    /** The real league's id of the football player whom the story is about. */
    readonly playerId: string | undefined
  }) => ReactNode
  /** The story's age as text. */
  readonly convertDate: (publishedTimestamp: NonNullable<Story['publishedTimestamp']>) => string
}

/**
 * The overlay calls these as plain functions, and not in every render. A part that needs hooks
 * must therefore return a component that uses them, as `renderBottom` does with `StorySubject`.
 */
export const STORY_PARTS: StoryParts = {
  // The title's element stays even without a title: alone in the row, the button would move from
  // the right edge to the left. With `box-none`, touches beside the title and the button reach the
  // story's touch areas below.
  renderHeader: ({ close, title }) => (
    <View pointerEvents="box-none" style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <PlayerButton icon={ICON_TYPES.VUZAZAD_CLOSE} label="Close" onPress={close} />
    </View>
  ),

  // The label depends on the picture, so 'PRESENTED BY' doesn't stand there without a sponsor.
  renderPresBy: ({ sponsorImageUrl }) =>
    sponsorImageUrl ? (
      <View pointerEvents="none" style={styles.row}>
        <Text style={styles.presentedBy}>PRESENTED BY</Text>
        <Image
          compression={FINE_COMPRESSION}
          resizeMode="contain"
          source={sponsorImageUrl}
          style={styles.sponsor}
        />
      </View>
    ) : null,

  renderContentCreator: ({ ageString, authorImageUrl, authorName }) => (
    <View pointerEvents="none" style={[styles.row, styles.creator]}>
      {authorImageUrl ? (
        <Image
          compression={FINE_COMPRESSION}
          resizeMode="contain"
          source={authorImageUrl}
          style={styles.author}
        />
      ) : null}
      {authorName ? <Text style={styles.name}>{authorName}</Text> : null}
      {ageString ? <Text style={styles.age}>{ageString}</Text> : null}
    </View>
  ),

  renderCustomContentSection: () => null,

  // The icon shows the present state, while the label names what a press will do. Both children
  // land in the overlay's centred column, so the button needs its own `alignSelf` to stand at the
  // right.
  renderBottom: ({ mute, muted, playerId }) => (
    <>
      <StorySubject playerId={playerId} />
      <View style={styles.mute}>
        <PlayerButton
          icon={muted ? ICON_TYPES.VOLUME_MUTE : ICON_TYPES.VOLUME_HIGH}
          label={muted ? 'Unmute' : 'Mute'}
          onPress={mute}
        />
      </View>
    </>
  ),

  // Rounds down to one unit: 3599 seconds give '59m', 3600 give '1h'. The overlay asks only for
  // stories with a timestamp, and passes this function to `useTimedText` with ten seconds.
  convertDate: (publishedTimestamp) => storyAge(publishedTimestamp, leagueNow()),
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 16, justifyContent: 'space-between', marginTop: 16 },
  title: {
    color: COLORS.WHITE,
    flexShrink: 1,
    fontFamily: FONTS.QUENTADISPLAYC_BOLD_ITALIC,
    fontSize: 28,
    lineHeight: 40,
    textTransform: 'uppercase',
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  presentedBy: { color: COLORS.WHITE, fontSize: 8 },
  sponsor: { height: 16, width: 76.2 },
  creator: { marginTop: 10 },
  author: { backgroundColor: COLORS.WHITE, borderRadius: 16, height: 32, width: 32 },
  name: { ...LETTERING.strongLead, color: COLORS.WHITE },
  age: { color: COLORS.WHITE, fontSize: 16 },
  mute: { alignSelf: 'flex-end' },
})
