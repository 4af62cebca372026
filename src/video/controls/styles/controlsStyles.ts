import { StyleSheet } from 'react-native'
import { perfectSize } from '../television/perfectSize'

const EDGE = 16

/** For rows that space their buttons themselves. */
export const EVEN = { iconSize: 24, style: {} } as const

/** The rows of controls over the picture: top, middle and bottom. */
export const styles = StyleSheet.create({
  informationControls: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: EDGE,
  },
  /** The title leaves room for this button. */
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
  /** During an ad, its time and buttons are at the lower edge. */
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
  /** In small players the scrubber needs the room. */
  smallTimelineControls: { gap: 8 },
  smallTimelineButtons: { gap: 12 },
  /** As high as the bar at the lower edge, so that the buttons between them are centred. */
  newInformationControls: { flexBasis: 72, flexGrow: 0, flexShrink: 1 },
  newInformationControlsLive: { flexBasis: 56 },
  newPlaybackControls: { flexBasis: 'auto', flexShrink: 0 },
})

/** For `useNewStyles`: the scrubber, and below it the time and the buttons. */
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
