import type { Deed } from '../messages'
import { tell } from './line'
import { missingMembers } from './modules/missing'
import { sendEvent } from './views/events'
import { textOf } from './views/layout'
import { focus } from './views/ownEvents'
import { onDrawn, placeOnScreen } from './views/viewManager'
import { drawnViews, type Props, type ViewVersion } from './views/viewTree'

/** Covered screens count as hidden, too. */
const isHidden = (props: Props) =>
  props.accessibilityElementsHidden === true ||
  props.activityState === 0 ||
  props.display === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.pointerEvents === 'none'

const inReach = (version: ViewVersion): readonly ViewVersion[] =>
  isHidden(version.props) ? [] : [version, ...version.children.flatMap(inReach)]

const isText = ({ view }: ViewVersion) => view.name === 'RCTText'

const namesOf = (version: ViewVersion) => {
  const { accessibilityLabel, placeholder, testID } = version.props
  const text = isText(version) && textOf(version)
  const both = testID && text && `${testID}: ${text}`
  return [accessibilityLabel, placeholder, testID, text, both].filter(Boolean)
}

const find = (name: string) =>
  drawnViews()
    .flatMap(inReach)
    .find((version) => namesOf(version).includes(name))

const SECOND = 1000
let taps = 0

const touch = ({ view }: ViewVersion) => {
  taps += 1
  // Quick taps would count as double taps, so their time stamps run ahead by one more second each.
  const timestamp = performance.now() + taps * SECOND
  const { height, width, x, y } = placeOnScreen(view)
  const finger = {
    identifier: 0,
    locationX: width / 2,
    locationY: height / 2,
    pageX: x + width / 2,
    pageY: y + height / 2,
    target: view.tag,
    timeStamp: timestamp,
    timestamp,
  }
  sendEvent(view, 'topTouchStart', { ...finger, changedTouches: [finger], touches: [finger] })
  sendEvent(view, 'topTouchEnd', { ...finger, changedTouches: [finger], touches: [] })
}

const DEEDS: Readonly<Record<Deed, (version: ViewVersion, text: string) => void>> = {
  post: ({ view }, message) => sendEvent(view, 'topMessage', JSON.parse(message)),
  press: touch,
  see: () => undefined,
  write: ({ view }, text) => {
    focus(view)
    sendEvent(view, 'topChange', { eventCount: 1, text })
  },
}

/** Does something with the view of that name. Returns false if it isn't visible. */
export const actNow = (deed: Deed, name: string, text: string) => {
  const found = find(name)
  if (found) DEEDS[deed](found, text)
  return found !== undefined
}

/** Does something with the view of that name, as soon as it is visible. */
export const act = (question: number, deed: Deed, name: string, text: string) => {
  const tryNow = () => {
    if (!actNow(deed, name, text)) return
    stop()
    tell('answer', question, null)
  }
  const stop = onDrawn(tryNow)
  tryNow()
}

const NEWEST = 8

/** Describes the screen for the error message of a step that failed. */
export const describeScreen = () => {
  const names = new Set(drawnViews().flatMap(inReach).flatMap(namesOf))
  const missing = [...missingMembers].slice(-NEWEST)
  return [
    `On the screen: ${[...names].join(' | ')}`,
    `Missing native modules: ${missing.join(', ')}`,
  ].join('\n')
}
