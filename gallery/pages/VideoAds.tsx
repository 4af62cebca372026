import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { Button } from '@/components/button/Button'
import { updateVideoAds } from '@/store/debugActions'
import { VerticalVideo } from '@/video/VerticalVideo'
import { Video } from '@/video/Video'
import { Page, Specimen } from '../Page'

const FILMS = [{ title: 'A kick from 52 yards', url: '/videos/files/highlight-1.webm' }]
const STORIES = [{ showName: 'A short story', url: '/videos/files/story-short.webm' }]

/** Specimen → ad place. The local league has a different answer for each place. */
const PLACES: Readonly<Record<string, string>> = {
  'A video with an ad': 'home',
  'A video whose ad is incomplete': 'torn',
  'A video without an ad': 'unsold',
}

/** Stories have no ads until a video has been watched on the device. */
const A_STORY = 'A story with an ad, after a watched video'

/** Videos with ads. Ads are switched on while this page is open. */
export const VideoAds = () => {
  const dispatch = useDispatch()
  const [opened, setOpened] = useState('')
  const close = () => setOpened('')
  useEffect(() => {
    dispatch(updateVideoAds(true))
    return () => {
      dispatch(updateVideoAds(false))
    }
  }, [dispatch])
  const place = PLACES[opened]
  return (
    <Page>
      {[...Object.keys(PLACES), A_STORY].map((name) => (
        <Specimen key={name} name={name}>
          <Button onPress={() => setOpened(name)}>{name}</Button>
        </Specimen>
      ))}
      {place ? (
        <Video adConfig={{ iuSection: place }} adFrequency={1} onDismiss={close} playlist={FILMS} />
      ) : null}
      {opened === A_STORY ? (
        <VerticalVideo
          adConfig={{ iuSection: 'team' }}
          adFrequency={1}
          index={0}
          onDismiss={close}
          playlist={STORIES}
        />
      ) : null}
    </Page>
  )
}
