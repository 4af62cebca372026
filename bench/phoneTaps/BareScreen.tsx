/*
 * Shows a button whose text tells whether a list of 150 plain rows is open, so a script can press
 * it by its test ID and read the outcome.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'

const ROWS = Array.from({ length: 150 }, (_, row) => `Row ${row}`)

const Rows = () =>
  ROWS.map((row) => (
    <View key={row} style={styles.row}>
      <View style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name}>{row}</Text>
        <Text>Bare</Text>
      </View>
    </View>
  ))

/** An app without anything but React Native, to compare ours with: opens and closes a screen. */
export const App = () => {
  // Closing removes the rows altogether, so each opening creates all of them anew.
  const [isOpen, setOpen] = useState(false)
  return (
    <View style={styles.screen}>
      <Pressable onPress={() => setOpen(!isOpen)} testID="toggle">
        <Text>{isOpen ? 'Open' : 'Closed'}</Text>
      </Pressable>
      {isOpen && <Rows />}
    </View>
  )
}

const styles = StyleSheet.create({
  name: { fontSize: 16 },
  picture: { height: 40, width: 40 },
  row: { flexDirection: 'row', padding: 8 },
  screen: { flex: 1 },
  texts: { flex: 1, justifyContent: 'center' },
})
