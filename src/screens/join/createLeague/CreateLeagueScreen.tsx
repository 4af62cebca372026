/*
 * Collects a name, a password and an email choice, and hands them to `createOwnLeague` when the
 * user presses the button or the keyboard's done key. Errors come back through the store and not
 * from the call: those of the two fields go to the fields, the rest to `FormErrors` above the
 * button. While a submission is pending, neither way of submitting is open.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { purgeErrors } from '@/api/vuzazad/actions/league'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { useFieldErrors } from '@/components/textInput/useFieldErrors'
import { useTypedText } from '@/components/textInput/useTypedText'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { useShown } from '@/loading/useShown'
import { useSubmission } from '@/loading/useSubmission'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { getErrors } from '@/store/errors'
import type { RootState } from '@/store/types'
import { EventEmails } from '../EventEmails'
import { FormErrors } from '../FormErrors'
import { createOwnLeague, LEAGUE_NAME_FIELD } from './createOwnLeague'

/**
 * These errors belong to the league state as a whole, and `FormFooter` reads the same ones.
 */
const connector = connect(({ leagueState }: RootState) => ({ errors: leagueState.errors }), {
  createOwnLeague,
  purgeErrors,
})

type Props = ConnectedProps<typeof connector> & FocusProps

/** Creates a league with a name and a password. Its rules are set later. */
export const BaseCreateLeagueScreen = ({ errors, isFocused, ...props }: Props) => {
  // The key is shared with `createOwnLeague`, which empties the kept name after a success. With
  // two different keys, the name of a created league would be left behind.
  const [leagueName, setLeagueName] = useTypedText(LEAGUE_NAME_FIELD)
  // Unlike the name, the password is plain component state, so it is gone once the screen
  // unmounts.
  const [leaguePassword, setLeaguePassword] = useState('')
  const [emailEvents, setEmailEvents] = useState(true)
  // Filled by the password input, so that the next key of the name field can move the focus there.
  // It is null until then, hence the `?.` in the call.
  const passwordField = useRef<{ readonly focus: () => void }>(null)
  // Without this, errors left in the shared league state by another form could appear here.
  useShown(isFocused, props.purgeErrors)
  // `isHere` is passed on to the thunk, which needs it after its requests, when the user may have
  // left.
  const { isPending, submit } = useSubmission((isHere) =>
    props.createOwnLeague({ emailEvents, leagueName, leaguePassword }, isHere),
  )
  // Guards both the button and the done key. Only emptiness is tested: `Owls!` passes here, and it
  // is left to the server to refuse it.
  const isReady = !isPending && leagueName !== '' && leaguePassword !== ''
  // The names given to `field` are the ids that the server puts on its errors. `excludeKeys` below
  // has to list the same ones, or an error would be shown twice, at its field and in `FormErrors`.
  const field = useFieldErrors(errors)
  return (
    <ScreenContainer avoidKeyboard column narrow scroll testID="CREATE_LEAGUE_SCREEN">
      <Card>
        <View style={styles.form}>
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={styles.title}>
              {i18nService.t('createLeagueScreen.createLeagueHeading')}
            </Text>
            <Text style={styles.text}>
              {i18nService.t('createLeagueScreen.createLeagueSubheading')}
            </Text>
          </View>
          <TextInput
            {...field('leagueName', setLeagueName)}
            accessibilityLabel="League name text field"
            instructions={i18nService.t('createLeagueScreen.leagueNameHelp')}
            label={`${i18nService.t('createLeagueScreen.leagueName')} *`}
            maxLength={20}
            onSubmitEditing={() => passwordField.current?.focus()}
            placeholder="League Name"
            returnKeyType="next"
            testID="ENTER_LEAGUE_NAME_TEXT_FIELD"
            value={leagueName}
          />
          <TextInput
            {...field('leaguePassword', setLeaguePassword)}
            accessibilityLabel="League password text field"
            inputRef={(made) => {
              passwordField.current = made
            }}
            instructions={i18nService.t('createLeagueScreen.leaguePasswordHelp')}
            label={`${i18nService.t('createLeagueScreen.leaguePassword')} *`}
            maxLength={20}
            onSubmitEditing={isReady ? submit : undefined}
            placeholder="League Password"
            returnKeyType="done"
            secureTextEntry
            testID="ENTER_LEAGUE_PASSWORD_TEXT_FIELD"
            value={leaguePassword}
          />
          <EventEmails
            accessibilityLabel="Receive league events by email toggle"
            onValueChange={setEmailEvents}
            value={emailEvents}
          />
          <FormErrors
            messages={getErrors({
              excludeKeys: ['leagueName', 'leaguePassword'],
              state: { errors },
            })}
          />
          <Button
            accessibilityLabel="Create league"
            disabled={!isReady}
            loading={isPending}
            onPress={submit}
            primary
            testID="CONFIRM_CREATE_LEAGUE_BUTTON"
          >
            {i18nService.t('createLeagueScreen.createLeague')}
          </Button>
        </View>
      </Card>
    </ScreenContainer>
  )
}

/**
 * `connector` passes on the props it doesn't know, so `isFocused` from the outer wrapper reaches
 * the form.
 */
export const CreateLeagueScreen = withNavigationFocus(connector(BaseCreateLeagueScreen))

const styles = StyleSheet.create({
  form: { gap: 16, padding: 16 },
  heading: { gap: 4 },
  title: { ...LETTERING.heading, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  text: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.NOTOSERIF,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
  },
})
