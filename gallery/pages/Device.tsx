/*
 * Offers buttons and read-outs for trying the platform modules on a real device: photos, calendar,
 * sounds, clipboard, screen, web socket and picture size. Each facility is a component of its own
 * that calls the platform and writes the outcome, often including the error message, into a line
 * of text. FACILITIES maps the titles to these components, and the page wraps them in specimens.
 * They share no state, so a failure reported by one leaves the read-outs of the others alone.
 */
import { useEffect, useRef, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { Toggle } from '@/components/toggle/Toggle'
import { pictureSize } from '@/platform/network/pictureSize'
import { serverOrigin } from '@/platform/network/server'
import { openSocket, type Socket } from '@/platform/network/webSocket'
import { addToCalendar } from '@/platform/system/calendar'
import { copyText } from '@/platform/system/clipboard'
import { pickDateTime } from '@/platform/system/dateTimePicker'
import {
  type DeviceOrientation,
  deviceOrientation,
  isAutoRotateOn,
  onDeviceOrientationChange,
} from '@/platform/system/deviceOrientation'
import { keepAwake } from '@/platform/system/keepAwake'
import { askForCamera, choosePhoto, type PhotoSource } from '@/platform/system/photos/choosePhoto'
import { cropPhoto } from '@/platform/system/photos/cropPhoto'
import { playSound } from '@/platform/system/sounds'
import { formattedDate } from '@/util/dates'
import { Page, Specimen } from '../Page'
import { picture } from '../picture'

/**
 * Used for the crop and for the size on screen, so the logo is shown without a second scaling in
 * layout units.
 */
const LOGO_SIZE = 240

/** Crops the middle of a photo to a team logo. */
const Logo = () => {
  const [logo, setLogo] = useState('')
  const [report, setReport] = useState('No photo yet')
  // Runs through permission, choice, crop and report in that order, and stops early with a message
  // when the user refuses or cancels. An earlier logo then stays on screen. Errors are not handled
  // here but in tryTo.
  const choose = async (source: PhotoSource) => {
    // The check for 'camera' comes first, so choosing from the library does not ask for the camera
    // permission.
    if (source === 'camera' && !(await askForCamera())) return setReport('Camera permission denied')
    const photo = await choosePhoto(source)
    if (!photo) return setReport('Cancelled')
    const { fileName, height, width } = photo
    const side = Math.min(height, width)
    // Centres the largest square that fits. A photo 4000 wide and 3000 high gives side 3000, x 500
    // and y 0. When the difference is odd the offset ends in a half: 1001 by 1000 gives x 0.5.
    const middle = { side, x: (width - side) / 2, y: (height - side) / 2 }
    // Awaited before the report is written, so a failed crop shows its error and not the name and
    // size of the photo.
    setLogo(await cropPhoto(photo, middle, LOGO_SIZE))
    setReport(`${fileName}, ${width} × ${height}`)
  }
  // Turns a rejection anywhere in choose into the report text. The buttons call this and not
  // choose, which would leave the rejection unhandled.
  const tryTo = (source: PhotoSource) =>
    choose(source).catch(({ message }: Error) => setReport(message))
  return (
    <>
      <Button onPress={() => tryTo('camera')}>Take Photo</Button>
      <Button onPress={() => tryTo('library')} secondary>
        Choose From Library
      </Button>
      <Text detail>{report}</Text>
      {logo ? (
        <Image
          accessibilityLabel="Team logo"
          source={{ uri: logo }}
          style={{ height: LOGO_SIZE, width: LOGO_SIZE }}
        />
      ) : null}
    </>
  )
}

/**
 * A fixed instant in UTC. The label formats it with a zone, so the hour shown may differ from
 * 23:30.
 */
const DRAFT = new Date('2026-08-28T23:30:00Z')

const DraftTime = () => {
  const [time, setTime] = useState(DRAFT)
  // Both buttons start the picker from the time currently held, so a day picked first is the
  // starting value when the hour is changed next. The latest date allowed is 9 September 2026, as
  // month 8 is September.
  const pick = async (mode: 'date' | 'time') => {
    const picked = await pickDateTime({ maximumDate: new Date(2026, 8, 9), mode, value: time })
    // An empty result leaves the earlier time in place.
    if (picked) setTime(picked)
  }
  // Rebuilt on each render, so the calendar receives the time last picked. The end lies 5,400,000
  // milliseconds after the start, which is 90 minutes.
  const event = {
    end: new Date(time.getTime() + 5_400_000),
    notes: 'https://league.test/7',
    start: time,
    title: 'Aces Razedod Draft: Standard',
  }
  return (
    <>
      <Text>{formattedDate(time, "EEEE, MMM d 'at' h:mm a z")}</Text>
      <Button onPress={() => pick('date')} secondary>
        Change day
      </Button>
      <Button onPress={() => pick('time')} secondary>
        Change time
      </Button>
      <Button onPress={() => addToCalendar(event)}>Add to Calendar</Button>
    </>
  )
}

/**
 * The paths are written out as literals because the React Native bundler resolves require while
 * building and cannot follow a computed path.
 */
const SOUNDS = {
  Beep: require('../../assets/audio/beep.wav'),
  'On the clock': require('../../assets/audio/on-the-clock.wav'),
  'Draft over': require('../../assets/audio/draft-over.wav'),
}

const Sounds = () => {
  // Changes when playSound calls back and not at the press, so the text confirms the callback as
  // well.
  const [played, setPlayed] = useState('Nothing played yet')
  return (
    <>
      {Object.entries(SOUNDS).map(([name, sound]) => (
        <Button key={name} onPress={() => playSound(sound, () => setPlayed(`${name} played`))}>
          {name}
        </Button>
      ))}
      <Text detail>{played}</Text>
    </>
  )
}

const Clipboard = () => {
  const [report, setReport] = useState('')
  // Success and failure are passed as two arguments to then, so exactly one of them runs and the
  // user sees either the confirmation or the error message.
  const copy = () =>
    copyText('League 4711').then(
      () => setReport('Copied to clipboard!'),
      ({ message }: Error) => setReport(message),
    )
  return (
    <>
      <Button onPress={copy}>Copy league ID</Button>
      <Text detail>{report}</Text>
    </>
  )
}

const Screen = () => {
  const [isAwake, setAwake] = useState(false)
  const [orientation, setOrientation] = useState<DeviceOrientation>('UNKNOWN')
  const [isTurning, setTurning] = useState(false)
  // Whatever keepAwake returns is handed to React as the cleanup. React calls it when the toggle
  // goes off and when the component unmounts, so the screen is not held awake after leaving the
  // page.
  useEffect(() => (isAwake ? keepAwake() : undefined), [isAwake])
  // Asks for the current orientation first, since a listener reports changes and the text would
  // otherwise stay at 'UNKNOWN' until the device is turned. The returned function ends the
  // subscription on unmount. Auto-rotate is read once, at mount.
  useEffect(() => {
    deviceOrientation().then(setOrientation)
    isAutoRotateOn().then(setTurning)
    return onDeviceOrientationChange(setOrientation)
  }, [])
  return (
    <>
      <Toggle accessibilityLabel="Stays awake" onValueChange={setAwake} value={isAwake} />
      <Text detail>{`${orientation}, auto-rotate ${isTurning ? 'on' : 'off'}`}</Text>
    </>
  )
}

const DRAFT_ROOM = `${serverOrigin().replace('http', 'ws')}/draft`

const DraftRoom = () => {
  // A ref, because no output depends on the socket itself; what is drawn comes from the messages
  // heard.
  const socket = useRef<Socket>(null)
  const [heard, setHeard] = useState<readonly string[]>([])
  // Appends through the updater form, because socket callbacks outlive the render that made them
  // and would otherwise add to an outdated list.
  const hear = (text: string) => setHeard((before) => [...before, text])
  const enter = () => {
    // Closes the former socket before its reference is overwritten, after which nothing here could
    // reach it. On the first entry there is none and the call is skipped.
    socket.current?.close()
    socket.current = openSocket(DRAFT_ROOM, {
      onClose: ({ code }) => hear(`Closed: ${code}`),
      onMessage: hear,
      onOpen: () => hear('Open'),
    })
  }
  const greet = () => {
    // An exception from send, for instance on a socket that is not ready, is added to the list of
    // messages and does not escape the press handler. Before a room was entered, the optional call
    // does nothing.
    try {
      socket.current?.send('{"op":"chat"}')
    } catch (error) {
      hear(String(error))
    }
  }
  return (
    <>
      <Button onPress={enter}>Enter room</Button>
      <Button onPress={greet} secondary>
        Say hello
      </Button>
      <Button onPress={() => socket.current?.close()} secondary>
        Leave room
      </Button>
      <Text detail>{heard.join(', ')}</Text>
    </>
  )
}

const PictureSize = () => {
  const [size, setSize] = useState('')
  // Asks once, at mount, and shows either the width and height or the error message in the same
  // place.
  useEffect(() => {
    pictureSize(picture('teams/7-3')).then(
      ({ height, width }) => setSize(`${width} × ${height}`),
      ({ message }: Error) => setSize(message),
    )
  }, [])
  return <Text detail>{size}</Text>
}

/**
 * The order here is the order on the page, and the keys become the titles, so a new facility needs
 * just an entry and a component.
 */
const FACILITIES = {
  'Camera and photos': Logo,
  'Date, time and calendar': DraftTime,
  Sounds,
  Clipboard,
  Screen,
  'Web socket': DraftRoom,
  'Size of a remote picture': PictureSize,
}

export const Device = () => (
  <Page>
    {Object.entries(FACILITIES).map(([name, Facility]) => (
      <Specimen key={name} name={name}>
        <View style={styles.facility}>
          <Facility />
        </View>
      </Specimen>
    ))}
  </Page>
)

const styles = StyleSheet.create({ facility: { gap: 8 } })
