/*
 * Shows the player's television controls as stills, each laid out at the fixed size in DESIGN and
 * then shrunk to its specimen. Every player is operated by a remote, and the last specimen draws
 * the error view alone, without a player. The screen wrapper is exported because the drawer's page
 * needs the same shrinking.
 */
import { type PropsWithChildren, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Error as Failure } from '@/video/controls/error/ErrorView'
import { DESIGN } from '@/video/controls/television/perfectSize'
import { Page, Specimen } from '../Page'
import { StillPlayer, type StillPlayerProps } from '../StillPlayer'

/** A television screen, scaled down to fit the page. */
export const Screen = ({ children }: PropsWithChildren) => {
  // Stays 0 until the first layout reports the frame's width, so the first render draws the screen
  // at scale 0.
  const [width, setWidth] = useState(0)
  // A frame half as wide as DESIGN.width gives 0.5. Height plays no part, so whatever exceeds the
  // 16:9 frame after scaling is cut off by its hidden overflow.
  const scale = width / DESIGN.width
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.frame}>
      <View style={[styles.screen, { transform: [{ scale }] }]}>{children}</View>
    </View>
  )
}

const SPECIMENS: Readonly<Record<string, StillPlayerProps>> = {
  'A video': { state: { playing: true } },
  'A video too short to seek': { state: { currentTime: 5, duration: 15 } },
  'A live game': { settings: { enableLiveStop: true }, state: { live: true, playing: true } },
  'An ad': {
    state: { adCurrentTime: 5, adDuration: 12, adShowing: true, playing: true },
  },
}

/** A television's controls. After a press on a screen, the arrow keys and Enter control it. */
export const Television = () => (
  <Page>
    {Object.entries(SPECIMENS).map(([name, props]) => (
      <Specimen key={name} name={name} wide>
        <Screen>
          <StillPlayer {...props} operatedBy="remote" />
        </Screen>
      </Specimen>
    ))}
    <Specimen name="An error" wide>
      <Screen>
        <Failure errorCode="5003" isForTelevision message={{}} />
      </Screen>
    </Specimen>
  </Page>
)

/**
 * A transform changes what is drawn but not the layout size, so the origin must be the top left
 * corner. From the default origin, the centre, the shrunken screen would drift away from the
 * frame's corner.
 */
const styles = StyleSheet.create({
  frame: { aspectRatio: 16 / 9, overflow: 'hidden', width: '100%' },
  screen: { ...DESIGN, transformOrigin: 'top left' },
})
