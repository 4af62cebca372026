/*
 * Shows text fields, search boxes and message entry bars, some live and some fixed. In the live
 * ones a small wrapper component holds the text, hands it down as value and stores what
 * onChangeText reports. FIELDS supplies the starting props of the plain fields, while the bid, the
 * player search and the chat add their own rules for the cursor, the filter and posting. The fixed
 * samples pass a value and no change handler.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { KEYBOARD_TYPES } from '@/components/textInput/keyboardTypes'
import { ModalTextInput } from '@/components/textInput/ModalTextInput'
import { SearchInput } from '@/components/textInput/SearchInput'
import { TextInput, type TextInputProps } from '@/components/textInput/TextInput'
import { Page, Specimen } from '../Page'

const FIELDS: Readonly<Record<string, TextInputProps>> = {
  Empty: { label: 'Team name', placeholder: 'Goal Line Stand' },
  Help: {
    helperText: 'Up to 30 letters',
    instructions: 'Everybody in the league sees it.',
    label: 'League name',
    value: 'Fourth and Long',
  },
  Error: {
    errorText: 'This name is taken. Try another one.',
    helperText: 'Up to 30 letters',
    label: 'League name',
    value: 'Sunday Scaries',
  },
  'Not editable': { editable: false, label: 'Draft type', value: 'Live snake draft' },
  Secret: {
    label: 'League password',
    secureTextEntry: true,
    secureTextEntryAccessibilityLabel: 'Show password',
    value: 'fumble',
  },
  'Several lines': {
    label: 'Comment to your offer',
    multiline: true,
    numberOfLines: 3,
    value: 'You need a running back for the playoffs, and I need a receiver.',
  },
}

/**
 * Takes value out of the props as the initial state and passes the state after the spread, so
 * typing updates the field. A later change of the value prop would be ignored, since useState uses
 * its argument on the first render alone.
 */
const Field = ({ value: first = '', ...field }: TextInputProps) => {
  const [value, setValue] = useState(first)
  return <TextInput {...field} onChangeText={setValue} value={value} />
}

/** A field whose cursor stays at the end. */
const Bid = () => {
  const [value, setValue] = useState('17')
  // Follows the text on each render: '17' gives 2 and 2, '175' gives 3 and 3. An equal start and
  // end mean a cursor with nothing selected.
  const end = { end: value.length, start: value.length }
  return (
    <TextInput
      keyboardType={KEYBOARD_TYPES.NUMBER_PAD}
      label="Your bid"
      onChangeText={setValue}
      onSelectionChange={() => end}
      textAlign="right"
      value={value}
    />
  )
}

const PLAYERS = ['Amari Westbrook', 'Dalton Reyes', 'Isaiah Monroe', 'Marcus Whitfield']

const PlayerSearch = () => {
  const [name, setName] = useState('')
  const [dismissals, setDismissals] = useState(0)
  // Both sides are lowered, so 'RE' finds Dalton Reyes, and an empty name keeps all four players.
  // Spaces in the search count, as nothing trims them.
  const found = PLAYERS.filter((player) => player.toLowerCase().includes(name.toLowerCase()))
  return (
    <>
      <SearchInput
        accessibilityLabel="Search players"
        onChangeText={setName}
        onDismiss={() => setDismissals(dismissals + 1)}
        placeholder="Search players"
        value={name}
      />
      {found.map((player) => (
        <Text key={player}>{player}</Text>
      ))}
      <Text detail>{`Cancelled ${dismissals} times`}</Text>
    </>
  )
}

const DraftChat = () => {
  // Opens the overlay and also gates typing: a text change is dropped while this is false. Hiding
  // the bar keeps the message, so an unfinished one is still there on the next focus.
  const [isWriting, setWriting] = useState(false)
  const [message, setMessage] = useState('')
  const [messages, setMessages] = useState([
    'Who takes a kicker in round 3?',
    'Somebody always does.',
  ])
  // Reads message and messages from the current render, so clearing the field doesn't touch the
  // text just appended. The list is copied because React needs a new array to see a change.
  const post = () => {
    setMessages([...messages, message])
    setMessage('')
    setWriting(false)
  }
  return (
    <View style={styles.chat}>
      <ModalTextInput
        multiline
        onChangeText={(text) => isWriting && setMessage(text)}
        onFocus={() => setWriting(true)}
        onHide={() => setWriting(false)}
        onSubmit={post}
        overlay={isWriting}
        placeholder="Message your league"
        value={message}
      >
        {messages.map((text) => (
          <Text key={text}>{text}</Text>
        ))}
      </ModalTextInput>
    </View>
  )
}

/**
 * The samples from FIELDS come first, in the order written there. The last entry bar sets a text
 * of 45 characters against a longest of 20.
 */
export const Inputs = () => (
  <Page>
    {Object.entries(FIELDS).map(([name, field]) => (
      <Specimen key={name} name={name}>
        <Field {...field} />
      </Specimen>
    ))}
    <Specimen name="The cursor held at the end">
      <Bid />
    </Specimen>
    <Specimen name="Search">
      <PlayerSearch />
    </Specimen>
    <Specimen name="Search with a long text">
      <SearchInput
        accessibilityLabel="Search leagues"
        value="The Fighting Mongooses of Upper Saddle River"
      />
    </Specimen>
    <Specimen name="Entry bar">
      <DraftChat />
    </Specimen>
    <Specimen name="Entry bar over its content">
      <View style={styles.chat}>
        <ModalTextInput buttonText="Reply" overlay value="See you on Sunday!">
          <Text>Your kicker is on a bye.</Text>
        </ModalTextInput>
      </View>
    </Specimen>
    <Specimen name="Entry bar with too long a text">
      <View style={styles.chat}>
        <ModalTextInput longest={20} value="See you on Sunday, at the far end of the bar!" />
      </View>
    </Specimen>
  </Page>
)

const styles = StyleSheet.create({ chat: { height: 220 } })
