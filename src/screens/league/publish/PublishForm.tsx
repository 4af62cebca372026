/*
 * Lets a league's managers edit how it is listed in the directory: whether it is visible, its
 * note, its password and who may join. Each input passes its change to `useTouched`, which holds
 * the current values and the names of the changed fields. Saving sends both to `publishLeague`.
 * Changed fields also enable the save button and turn on the dialog that guards against losing
 * them, and both of these exist for managers only.
 */
import { type PropsWithChildren, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { useDirtyAlert } from '@/screens/commissioner/frame/useDirtyAlert'
import { trackingValues } from '@/tracking/trackingValues'
import { useTouched } from '../useTouched'
import { type Publication, publishLeague, TITLES } from './publishing'
import { RadioYesNo } from './RadioYesNo'

/**
 * The form needs nothing from the store. Its data comes through props, and only the action is
 * connected.
 */
const connector = connect(null, { publishLeague })

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  /**
   * The values as loaded, from which the form starts.
   */
  readonly first: Publication
  readonly isManager: boolean
  /**
   * Shows the section about restricting entry to league winners. Other users don't see that
   * choice.
   */
  readonly isWinner: boolean
  readonly leagueId: string
}

const BasePublishForm = ({ first, isFocused, isManager, isWinner, leagueId, ...props }: Props) => {
  // `touched` goes along with the values when saving, so that `publishLeague` can tell a field the
  // user has edited from one that merely holds what was loaded.
  const { change, settle, touched, values } = useTouched(() => first)
  const [isSaving, setSaving] = useState(false)
  // During a save, no dialog asks before the user leaves: a successful save closes the form.
  useDirtyAlert(isManager && touched.length > 0 && !isSaving)

  const { isPasswordRequired, isPublished, leaguePassword, publishNote } = values
  // A password matters only in a listed league that asks for one. If a league is listed but open
  // to all, this is `false`, and the password field is locked and looks empty.
  const hasPassword = isPublished && isPasswordRequired
  const save = async () => {
    // Has to come before the request: it locks the button against a second press and switches off
    // the dialog, which would otherwise hold up the closing of the form.
    setSaving(true)
    // Only a successful save settles the values. After a refused one the fields stay touched, so
    // the button works again and the dialog asks before the user leaves.
    if (await props.publishLeague({ leagueId, publication: values, touched })) settle(values)
    setSaving(false)
  }
  // Builds the yes or no buttons for one field, with its title as their label. By default they are
  // locked while the league isn't listed, because the other choices have no meaning then.
  // `isPublished` itself passes `false`: if it were locked too, an unlisted league could never be
  // listed.
  const choice = (key: keyof typeof TITLES, disabled = !isPublished) => (
    <RadioYesNo
      accessibilityLabel={TITLES[key]}
      disabled={disabled}
      onValueChange={(value) => change({ [key]: value })}
      value={values[key]}
    />
  )

  // The password field shows an empty text when no password is needed, but `leaguePassword` keeps
  // its value. Switching the choice to no and back to yes therefore brings the password back. An
  // `undefined` password is shown as empty text as well, which keeps the field controlled.
  return (
    <ScreenContainer
      avoidKeyboard
      column
      footer={
        isManager ? (
          <Button
            accessibilityLabel="Save changes"
            disabled={isSaving || !touched.length}
            loading={isSaving}
            onPress={save}
            primary
          >
            SAVE CHANGES
          </Button>
        ) : undefined
      }
      narrow
      scroll
      style={styles.screen}
      testID="LEAGUE_PUBLISH_SCREEN"
    >
      <View style={styles.form}>
        <Text accessibilityRole="header" style={styles.title}>
          Play with other QOR fans
        </Text>
        <Text style={styles.introduction}>
          Fill your league before kickoff. Add it to the league directory so people can join it.
        </Text>
        <Section title={TITLES.isPublished}>
          {choice('isPublished', false)}
          <TextInput
            accessibilityLabel="Note to fans wanting to join text field"
            editable={isPublished}
            label="Note to fans wanting to join"
            multiline
            numberOfLines={4}
            onChangeText={(text) => change({ publishNote: text })}
            value={publishNote}
          />
        </Section>
        <Section title={TITLES.isPasswordRequired}>
          {choice('isPasswordRequired')}
          <TextInput
            accessibilityLabel="League password text field"
            editable={hasPassword}
            instructions="Max 20 characters, letters and numbers only."
            label="League Password *"
            onChangeText={(text) => change({ leaguePassword: text })}
            value={hasPassword ? (leaguePassword ?? '') : ''}
          />
        </Section>
        {isWinner ? (
          <Section title={TITLES.isWinnersOnly}>
            <Text style={styles.text}>
              You won your league on QOR Razedod last year. This allows you to restrict entry to
              league winners.
            </Text>
            {choice('isWinnersOnly')}
          </Section>
        ) : null}
      </View>
      <TabTracker isFocused={isFocused} pageAnalytics={trackingValues.view.leaguePublish} />
    </ScreenContainer>
  )
}

/**
 * Puts a choice and its text field under a common header. It stands below the form that uses it,
 * which works because the form looks it up only when it renders, after the whole module has run.
 */
const Section = ({ children, title }: PropsWithChildren<{ readonly title: string }>) => (
  <View style={styles.section}>
    <SectionHeaderSubhead>{title}</SectionHeaderSubhead>
    {children}
  </View>
)

/** The league's settings for the league directory. */
export const PublishForm = connector(BasePublishForm)

/**
 * Also read only during rendering, so it can come last.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  form: { gap: 16, padding: 8 },
  title: { ...LETTERING.heading, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  introduction: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
  section: { gap: 8 },
  text: { ...LETTERING.text, color: COLORS.SCORPION },
})
