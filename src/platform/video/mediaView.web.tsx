/*
 * Puts the player's lasting `picture` element into a box that React renders, so the video itself
 * isn't tied to a view's life. Styles and CSS variables on that element pass on the cropping and
 * the room for controls. The measured height decides whether captions hide while controls show.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ABOVE_CONTROLS, coverMiddleButtons } from './captionLook'
import type { MediaPlayer } from './mediaPlayer.web'
import type { MediaViewProps } from './mediaView'
import { offerSmallWindow } from './smallWindow.web'

/** Shows a player's picture. The player continues when it moves to another view. */
export const MediaView = (props: MediaViewProps<MediaPlayer>) => {
  const { entersSmallWindow, hasControls, isCropped, player } = props
  const place = useRef<View>(null)
  const [height, setHeight] = useState(0)
  const isInTheWay = hasControls && coverMiddleButtons(height)
  // An element has only one parent, so appending the picture here takes it out of the view that
  // held it before.
  useLayoutEffect(() => {
    const { picture } = player
    picture.style.objectFit = isCropped ? 'cover' : 'contain'
    picture.style.setProperty('--foot', `${hasControls ? ABOVE_CONTROLS : 0}px`)
    picture.style.setProperty('--captions', isInTheWay ? 'hidden' : 'visible')
    if (place.current instanceof Element && picture.parentNode !== place.current) {
      place.current.append(picture)
    }
  }, [hasControls, isCropped, isInTheWay, player])
  useEffect(() => {
    if (!entersSmallWindow) return
    // React calls the returned function when the view goes or its player changes, which withdraws
    // the offer.
    return offerSmallWindow(() => player.setPictureInPicture(true).catch(() => undefined))
  }, [entersSmallWindow, player])
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      ref={place}
      style={StyleSheet.absoluteFill}
    />
  )
}
