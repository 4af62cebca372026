/*
 * Lets a commissioner choose the league's size and leads to the screen that removes teams.
 * `useEditor` starts from the loaded settings, supplies the field's props and turns changes into
 * the attributes to save. Both controls depend on the draft not having happened yet.
 */
import { StyleSheet } from 'react-native'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { titleInTools } from '@/domain/league/ruleTable'
import { useShown } from '@/loading/useShown'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { useBeforeDraft } from '@/screens/league/useBeforeDraft'
import { LinkRow } from '../fields/LinkRow'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { readFields, toGroups } from '../frame/ruleFields'
import { BARRED } from '../frame/untilDraft'
import { useEditor } from '../frame/useEditor'
import { sizeChoices } from './maxTeams'

/**
 * Names the rules for both directions, reading them from the settings and grouping the changes for
 * the request, so the two can't drift apart.
 */
const TEAM_RULES = ['maxTeams'] as const

const TeamsEditor = ({ catalogue, league, leagueId, settings }: EditorProps) => {
  // `forgetSaved` drops what the editor remembers from its own saves. Without it, a league that
  // was saved at 12 and then cut to 10 would still show 12.
  const { field, forgetSaved } = useEditor({
    initial: readFields(TEAM_RULES, settings),
    leagueId,
    toAttributes: (changes) => toGroups(TEAM_RULES, changes),
  })
  // After the draft, `BARRED` is spread behind the field's own props, so it wins where both set
  // the same one.
  const isBeforeDraft = useBeforeDraft(league)
  // Removing a team lowers `maxTeams`, so the value that was saved here is outdated.
  useShown(true, forgetSaved, [settings.maxTeams])
  // The sizes offered depend on `numTeams`, the teams that exist, and not on `maxTeams`. A league
  // with 10 teams can't pick 8 until teams are removed through the link.
  return (
    <ScreenContainer scroll>
      <Section title="Add & Remove Teams">
        <Text style={styles.text}>
          You can add or remove teams before your league drafts. If you add teams to your league,
          you must then invite managers to take over those teams.
        </Text>
        <PillField
          {...field('maxTeams')}
          {...(isBeforeDraft ? {} : BARRED)}
          options={sizeChoices(catalogue, league.numTeams)}
          title={titleInTools('maxTeams')}
        />
        <LinkRow
          disabled={!isBeforeDraft}
          onPress={() => debouncedNavigate(SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.KEY)}
          title="Remove Teams"
        />
      </Section>
    </ScreenContainer>
  )
}

/** Sets the league's size, and links to the screen that removes teams. */
export const CommissionerToolsTeamsScreen = ofLeague(TeamsEditor, loadSettings)

const styles = StyleSheet.create({
  text: { ...LETTERING.text, color: COLORS.SCORPION, paddingHorizontal: 16 },
})
