/*
 * Lets the user edit two texts and a logo, and sends both kinds of change through one `save`
 * function. Texts shown are the store's values overlaid with what was typed, so a field that
 * wasn't touched follows the store. Save sends both texts together, while a logo goes out on its
 * own, either after a detour through the photo editor or in the separate logo navigator. The
 * outcome of a save feeds back into the fields: objections go to `useFieldErrors`, and a success
 * drops the typed overlay.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TextInput } from '@/components/textInput/TextInput'
import { useFieldErrors } from '@/components/textInput/useFieldErrors'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import { getLeagueTeamImageUrl, getUserDisplayName } from '@/domain/league/names'
import { getSelectedLeagueTeam, getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { PickedFile } from '@/platform/network/multipartForm'
import type { RootState } from '@/store/types'
import { useDiscardQuestion } from '../LeaveEditTeamButton'
import { pickPhoto } from '../photoEditor/pickPhoto'
import { CHANGE_TEAM_LOGO_OPTIONS, type LogoOption, logoChoices } from './logoOptions'
import { type Objections, saveTeam } from './saveTeam'

const connector = connect(
  (state: RootState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(state)
    // The team can be absent, and then the name falls back to an empty text, so the input gets a
    // string in either case.
    const team = getSelectedLeagueTeam(state)?.team
    return {
      leagueId,
      teamId,
      teamImageUrl: getLeagueTeamImageUrl(team),
      teamName: team?.name ?? '',
      userDisplayName: getUserDisplayName(state),
    }
  },
  { pickPhoto, saveTeam },
)

type Props = ConnectedProps<typeof connector> & FocusProps

/**
 * `as const` keeps each `id` a literal. `Texts` takes its keys from them, and `props[id]` and
 * `texts[id]` type-check only because each `id` is also the name of a prop.
 */
const FIELDS = [
  {
    id: 'teamName',
    accessibilityLabel: 'Team name text field',
    instructions: 'Max 20 characters. No profanity or special characters.',
    label: 'Team Name',
    testID: 'EDIT_TEAM_NAME_TEXT_FIELD',
  },
  {
    id: 'userDisplayName',
    accessibilityLabel: 'User display name text field',
    instructions: 'This will change your display name across QOR Razedod.',
    label: 'Display Name',
    testID: 'EDIT_DISPLAY_NAME_TEXT_FIELD',
  },
] as const

type Texts = Readonly<Record<(typeof FIELDS)[number]['id'], string>>

/** Changes the team's name, its logo and the user's display name. */
export const BaseEditTeamScreen = ({ isFocused, ...props }: Props) => {
  const { leagueId, teamId, teamName, userDisplayName } = props
  // Holds just the fields that were edited. An emptied field is kept here as an empty text and so
  // still overrides the store's value.
  const [typed, setTyped] = useState<Partial<Texts>>({})
  const [isSaving, setSaving] = useState(false)
  const [objections, setObjections] = useState<Objections>([])
  const fieldOf = useFieldErrors(objections)
  const texts: Texts = { teamName, userDisplayName, ...typed }
  // Compares values instead of asking whether something was typed. If "Aces" becomes "Acesx" and
  // then "Aces" again, nothing counts as changed and Save is disabled.
  const isChanged = FIELDS.some(({ id }) => texts[id] !== props[id])
  useOpenedLeague(isFocused, leagueId)
  useDiscardQuestion(isChanged)

  // Shared by the texts and the logo, so a logo upload also disables the Save button while it
  // runs. Resolves to whether the server accepted the change.
  const save = async (changes: Texts | { readonly logoImage: PickedFile }) => {
    setSaving(true)
    const team = { leagueId, teamId, ...changes }
    const outcome = await props.saveTeam(team, 'Error updating team settings')
    setSaving(false)
    // A success brings an empty list, which clears the objections of an earlier attempt.
    setObjections(outcome.objections)
    return outcome.isSaved
  }
  // `typed` is the object from the render in which Save was pressed, and each keystroke creates a
  // new object. If the two are still identical, nothing was typed meanwhile and the overlay can
  // go. Otherwise all of it stays, including the part that was just saved.
  const onSave = async () => {
    // Keeps text that was typed during the save.
    if (await save(texts)) setTyped((latest) => (latest === typed ? {} : latest))
  }
  const onChangeLogo = async (option: LogoOption) => {
    if (option === CHANGE_TEAM_LOGO_OPTIONS.BROWSE_QOR_VUZAZAD_LOGOS) {
      return NavigationService.navigate(NAVIGATORS.TEAM_LOGOS)
    }
    // Has to run before the wait for the photo, because `isHere` is asked after it. A cancelled
    // pick or a negative answer opens no editor.
    const isHere = rememberPlace()
    const photo = await props.pickPhoto(option)
    // Travels to the photo editor as a route parameter. The upload therefore still runs through
    // this screen's state, and the editor gets the result as a boolean.
    const onSubmit = (logoImage: PickedFile) => save({ logoImage })
    if (photo && isHere())
      NavigationService.navigate(SCREENS.PHOTO_EDITOR.KEY, { ...photo, onSubmit })
  }

  return (
    <ScreenContainer avoidKeyboard column narrow scroll testID="EDIT_TEAM_SCREEN">
      <Card>
        <View style={styles.form}>
          <Avatar size={80} source={props.teamImageUrl || defaultAvatarImageUrlLarge} />
          <CustomDropdown
            accessibilityLabel="Change team logo"
            onChange={onChangeLogo}
            options={logoChoices}
            renderButton={(open) => (
              <Button
                accessibilityHint="Navigates to the screen where you can change the team logo"
                accessibilityLabel="Change team logo"
                onPress={open}
                text
              >
                Change Team Logo
              </Button>
            )}
          />
          {FIELDS.map(({ id, ...field }) => (
            <TextInput
              {...field}
              {...fieldOf(id, (text) => setTyped((latest) => ({ ...latest, [id]: text })))}
              key={id}
              returnKeyType="done"
              value={texts[id]}
            />
          ))}
          <Button
            accessibilityHint="Saves the changes you have made"
            accessibilityLabel="Save"
            disabled={isSaving || !isChanged}
            loading={isSaving}
            onPress={onSave}
            testID="SAVE_TEAM_INFORMATION_BUTTON"
          >
            Save
          </Button>
        </View>
      </Card>
    </ScreenContainer>
  )
}

export const EditTeamScreen = withNavigationFocus(connector(BaseEditTeamScreen))

const styles = StyleSheet.create({ form: { gap: 24, padding: 16 } })
