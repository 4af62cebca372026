import { StyleSheet } from 'react-native'
import { perfectSize } from '../television/perfectSize'

const EDGE = 16

/** For buttons that their row spaces. */
export const EVEN = { iconSize: 24, style: {} } as const

/** Where the rows of controls lie over the picture: at its head, in its middle, at its foot. */
export const styles = StyleSheet.create({
  informationControls: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: EDGE,
  },
  /** The title leaves it room. */
  dockWrapper: {
    height: 56,
    justifyContent: 'center',
    left: EDGE,
    position: 'absolute',
  },
  topIconControlsWrapper: { alignItems: 'center', flexDirection: 'row', height: 56 },
  playbackControls: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  timelineControls: {
    alignItems: 'flex-end',
    flex: 1,
    flexDirection: 'row',
    gap: 16,
    justifyContent: 'flex-end',
    paddingHorizontal: EDGE,
  },
  /** An ad is shown as it is, with its time and buttons at its foot. */
  adControls: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: EDGE,
  },
  atEnd: { justifyContent: 'flex-end' },
  ctvInformationControls: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    padding: perfectSize(EDGE),
  },
  ctvPlaybackControls: {
    alignItems: 'flex-end',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: perfectSize(EDGE),
  },
  ctvTimelineControls: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    gap: perfectSize(EDGE),
    height: perfectSize(120),
    paddingHorizontal: perfectSize(EDGE),
  },
  timelineButtons: { alignItems: 'center', flexDirection: 'row', gap: 16, height: 50 },
  /** There the way through the video needs the room. */
  smallTimelineControls: { gap: 8 },
  smallTimelineButtons: { gap: 12 },
  /** As high as the bar at the foot, so that the buttons between are in the middle, if all have room. */
  newInformationControls: { flexBasis: 72, flexGrow: 0, flexShrink: 1 },
  newInformationControlsLive: { flexBasis: 56 },
  newPlaybackControls: { flexBasis: 'auto', flexShrink: 0 },
})

/** The bar of the new look: the way through the video, and below it the time and the buttons. */
export const bar = StyleSheet.create({
  container: { height: 72, paddingHorizontal: EDGE },
  containerLive: { height: 56 },
  scrubberWrapper: { height: 8, marginBottom: 8 },
  controlRow: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 24,
    justifyContent: 'space-between',
  },
  controlsRight: { alignItems: 'center', flexDirection: 'row', gap: 20 },
  durationWrapper: { alignItems: 'center', flexDirection: 'row', gap: 8 },
})
