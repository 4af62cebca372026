/*
 * Shows the app's dialogs and toasts in the gallery. Each entry of `DIALOGS` becomes a button that
 * passes its arguments to `AlertModal.alert`. The first toast takes another way, through an action
 * sent to the store, so the page needs a store provider above it; the last two are drawn in place
 * and stay visible.
 */
import { useDispatch } from 'react-redux'
import { AlertModal } from '@/components/alertModal/AlertModal'
import { Toast } from '@/components/alerts/Toast'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { showAlert } from '@/store/flowSlice'
import { Page, Specimen } from '../Page'

/**
 * The space at the end separates the sentences when the text is repeated. Twenty copies make about
 * 2,000 characters, a long body for the dialog.
 */
const MANAGERS_CODE =
  'Every manager sets his own lineup, answers trades within two days and plays to win until the last week. '

/**
 * Each value is the argument list of `AlertModal.alert`, typed from the function itself. The key
 * is the label of the button, by which tests find it, so renaming one breaks them. An entry may
 * stop after the text, as the first does, and one button's `onPress` opens a second dialog.
 */
const DIALOGS: Readonly<Record<string, Parameters<typeof AlertModal.alert>>> = {
  'Signed out': ['You have been signed out', 'Please sign in again to see your teams.'],
  'Turn off auto-pick': [
    'Set your lineup yourself?',
    'Your lineup is picked for you each week. Editing it turns this off.',
    [
      { text: 'TURN OFF', onPress: () => AlertModal.alert('Auto-pick is off') },
      { text: 'CANCEL', style: 'tertiary' },
    ],
  ],
  'Create a password': [
    'Create a password',
    'Signing in with a social account ends soon. With a password you keep your leagues.',
    [
      { text: 'CREATE PASSWORD' },
      { text: 'REMIND ME LATER', style: 'tertiary' },
      { text: 'LEARN MORE', style: 'text' },
    ],
    { uncancelable: true },
  ],
  'League rules': [
    'Rules of the league',
    MANAGERS_CODE.repeat(20),
    [{ text: 'I AGREE' }, { text: 'NOT NOW', style: 'tertiary' }],
  ],
}

export const Alerts = () => {
  const dispatch = useDispatch()
  return (
    <Page>
      {Object.entries(DIALOGS).map(([name, dialog]) => (
        <Specimen key={name} name="A dialog over the screen">
          <Button onPress={() => AlertModal.alert(...dialog)}>{name}</Button>
        </Specimen>
      ))}
      <Specimen name="A toast at the bottom edge">
        <Button
          onPress={() => dispatch(showAlert({ message: 'Trade Accepted', type: 'success' }))}
          secondary
        >
          Accept trade
        </Button>
      </Specimen>
      <Specimen name="Success">
        <Toast success>
          <Text>Watch List updated</Text>
          <Button onPress={() => undefined} reverse text>
            VIEW LIST
          </Button>
        </Toast>
      </Specimen>
      <Specimen name="Warning">
        <Toast warning>
          <Text>Error updating Watch List</Text>
        </Toast>
      </Specimen>
    </Page>
  )
}
