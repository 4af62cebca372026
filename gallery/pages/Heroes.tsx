import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { serverOrigin } from '@/platform/network/server'
import type { PictureSize } from '@/video/cards/cardLayouts'
import { HeroPlaylist } from '@/video/playlist/HeroPlaylist'
import { Video, type VideoProps } from '@/video/Video'
import { VerticalVideoPlaylistIndicator } from '@/video/vertical/VerticalVideoPlaylistIndicator'
import { Page, Specimen } from '../Page'

const KICK = { url: '/videos/files/highlight-1.webm', title: 'A kick from 52 yards' }
const CATCH = { url: '/videos/files/highlight-2.webm', title: 'Every catch of the week' }
const GONE = { url: '/gone.webm', title: 'A tape that is gone' }
const FILMS = [KICK, CATCH]

/** Their host draws their pictures in the playlist. */
const DRAWN = FILMS.map((film, index) => ({
  ...film,
  renderThumbnailComponent: (color: string, size: PictureSize) => (
    <View style={[size, { backgroundColor: color }]} />
  ),
  renderThumbnailData: [COLORS.JADE, COLORS.TRINIDAD][index],
}))

/** Players over the app, and what their hosts draw around them. */
const SAMPLES: Readonly<Record<string, VideoProps>> = {
  'Sound alone': { audio: true, playlist: FILMS },
  'Live sound alone': { audio: true, live: true, playlist: [KICK] },
  'A broken video between two others': { playlist: [KICK, GONE, CATCH] },
  'A broken video alone': { playlist: [GONE] },
  'In the player that is open': { playlist: [CATCH], shouldUpdateOverlay: false },
  'The host’s own list and words': {
    playlist: FILMS,
    renderCustomContent: ({ onPress, videoState: { videoData } }) => (
      <View style={styles.own}>
        <Text style={styles.words}>{`Now: ${videoData?.currentVideoIndex}`}</Text>
        {FILMS.map(({ title }, index) => (
          <Button key={title} onPress={() => onPress(index)}>
            {title}
          </Button>
        ))}
      </View>
    ),
    renderCustomDockedContent: ({ videoState: { duration } }) => (
      <Text style={styles.words}>{`A film of ${duration} seconds`}</Text>
    ),
  },
  'The host’s own pictures in the list': { playlist: DRAWN },
  'The host’s own picture': {
    playlist: FILMS,
    renderCustomTopHeroContent: () => <View style={styles.picture} />,
  },
}

/** Videos for a playlist that scrolls sideways. */
const LISTED = [...FILMS, ...FILMS].map((film, index) => ({
  ...film,
  category: 'Highlights',
  durationSecs: 24,
  id: String(index),
  imageSrc: `${serverOrigin()}/content/static/img/vuzazad/app/2.0/backgrounds/stadium.png`,
}))

const STORIES = { count: 5, currentTime: 12, duration: 24, index: 2 }

export const Heroes = () => {
  const [opened, setOpened] = useState('')
  const [heard, setHeard] = useState(0)
  const [listed, setListed] = useState(1)
  const sample = SAMPLES[opened]
  return (
    <Page>
      {Object.keys(SAMPLES).map((name) => (
        <Specimen key={name} name={name}>
          <Button onPress={() => setOpened(name)}>{name}</Button>
        </Specimen>
      ))}
      {sample ? <Video {...sample} onDismiss={() => setOpened('')} /> : null}
      {FILMS.map((film, index) => (
        <Specimen key={film.title} name={`Player ${index + 1} of two, with a state of its own`}>
          <View style={styles.player}>
            <Video
              autoplay={false}
              displayMode="inline with JS rotation"
              enableMultipleInstancesSupport
              isActive={heard === index}
              onVideoStart={() => setHeard(index)}
              playlist={[film]}
            />
          </View>
        </Specimen>
      ))}
      <Specimen name="A playlist whose pictures lie in a row">
        <View style={styles.row}>
          <HeroPlaylist
            currentVideoIndex={listed}
            isColumnView
            onItemPress={setListed}
            playlist={LISTED}
            showPlaylist
          />
        </View>
      </Specimen>
      {[false, true].map((animated) => (
        <Specimen dark key={String(animated)} name={animated ? 'Bars that glide' : 'Plain bars'}>
          <VerticalVideoPlaylistIndicator {...STORIES} animated={animated} />
        </Specimen>
      ))}
    </Page>
  )
}

const styles = StyleSheet.create({
  own: { gap: 16, padding: 16 },
  picture: { backgroundColor: COLORS.JADE, flex: 1 },
  player: { aspectRatio: 16 / 9 },
  row: { height: 200 },
  words: { color: COLORS.WHITE },
})
