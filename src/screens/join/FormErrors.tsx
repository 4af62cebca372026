/*
 * Joins the messages into one text with a line for each, and draws nothing for an empty list, so
 * that a parent's `gap` doesn't leave room for an empty line.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { readAsAlert } from '@/platform/system/screenReader'

interface Props {
  readonly messages: readonly string[]
}

/** The server's errors that aren't shown below a field. */
export const FormErrors = ({ messages }: Props) =>
  messages.length ? (
    <Text {...readAsAlert} style={styles.text}>
      {messages.join('\n')}
    </Text>
  ) : null

const styles = StyleSheet.create({
  text: { ...LETTERING.strongCaption, color: READABLE.TRINIDAD },
})
