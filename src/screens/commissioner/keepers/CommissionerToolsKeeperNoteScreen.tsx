/*
 * Edits one text, the league's keeper note, in a form of its own. `load` fetches the league's
 * settings, `ofLeague` passes them to the editor, and `useEditor` keeps the typed text and turns
 * it into the attributes to save.
 */
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Section } from '../fields/Section'
import { TextField } from '../fields/TextField'
import { chosenOf } from '../frame/chosenOf'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { useEditor } from '../frame/useEditor'

const load = (leagueId: string) => getLeagueSettings({ leagueId, withAuthToken: true })

/** Edits a note to managers about the league's keepers. This app doesn't show it to them. */
const KeeperNoteEditor = ({ leagueId, settings }: EditorProps) => {
  // A league without a note starts with an empty string, so the text field has a string as its
  // value from the start.
  const { field } = useEditor({
    initial: { keeperLmNote: settings.keeperLmNote ?? '' },
    leagueId,
    // The note belongs under `draftSettings`, next to the keeper rules that the settings screen
    // saves.
    toAttributes: (changes) => ({ draftSettings: chosenOf(changes, ['keeperLmNote']) }),
  })
  return (
    <ScreenContainer avoidKeyboard scroll>
      <Section>
        <TextField
          {...field('keeperLmNote')}
          accessibilityLabel="Keeper note text field"
          autoCapitalize="sentences"
          multiline
          placeholder="Write a note..."
          returnKeyType="default"
          subtitle="Post a note to the league about keeper rules and settings. This note will display on each team's keeper page when they set their keepers."
          title="Note To Managers"
        />
      </Section>
    </ScreenContainer>
  )
}

export const CommissionerToolsKeeperNoteScreen = ofLeague(KeeperNoteEditor, load)
