import { useLayoutEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MediaPlayer } from './mediaPlayer.web'
import type { MediaViewProps } from './mediaView'

/** The picture of a player, which plays on when it is shown somewhere else. */
export const MediaView = ({ hasControls, isCropped, player }: MediaViewProps<MediaPlayer>) => {
  const place = useRef<View>(null)
  useLayoutEffect(() => {
    const { picture } = player
    picture.style.objectFit = isCropped ? 'cover' : 'contain'
    picture.style.setProperty('--foot', hasControls ? '76px' : '0px')
    if (place.current instanceof Element && picture.parentNode !== place.current) {
      place.current.append(picture)
    }
  }, [hasControls, isCropped, player])
  return <View ref={place} style={StyleSheet.absoluteFill} />
}
