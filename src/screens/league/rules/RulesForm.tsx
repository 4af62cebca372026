/*
 * Holds the edited rules of a league and saves them. useTouched keeps the values and the list of
 * changed keys. Edits, the name included, go through onValueChange, which checks the team count
 * and lets followChange work out the new values. The cards are drawn from SETTING_SECTIONS and
 * only report changes upwards. Saving sends the touched settings and hands the result to settle().
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { flowColumn } from '@/components/screenContainer/ScreenColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { VuzazadLeague } from '@/domain/league/types'
import { useHeldPage } from '@/loading/useHeldPage'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { showDialog } from '@/platform/views/dialog'
import { useTouched } from '../useTouched'
import { DeleteLeague } from './DeleteLeague'
import { LeagueIdentity } from './LeagueIdentity'
import { getMinDraftTeamSize } from './leagueMembers'
import { saveRules } from './ruleChanges'
import type { RulesFormProps } from './SettingField'
import { SettingsCard } from './SettingsCard'
import { SETTING_SECTIONS } from './settingCards'
import { followChange, type RulesDesk } from './settingChange'
import { getInitialState, type SettingValues } from './settingValues'

interface Props extends FocusProps {
  readonly desk: RulesDesk
  readonly isManager: boolean
  readonly league: VuzazadLeague
  /** Shown above the rules if some of the choices couldn't be loaded. */
  readonly notice: ReactNode
  /**
   * Resolves with a part of the values, which settle() needs to tell what no longer counts as
   * changed.
   */
  readonly saveRules: (changes: Parameters<typeof saveRules>[0]) => Promise<Partial<SettingValues>>
}

const TOO_FEW_TEAMS = {
  title: 'Invalid Teams Size',
  message:
    'Cannot remove teams with managers. Please visit the website to manage league membership.',
}

/**
 * Starts with the league's current rules. Later loads don't overwrite a commissioner's choices.
 * Other members always see the latest rules.
 */
export const BaseRulesForm = ({ desk, isFocused, isManager, league, notice, ...props }: Props) => {
  // A function, so that it can be evaluated again with the latest desk and league name.
  const current = () => getInitialState({ ...desk, leagueName: league.name })
  const { change, settle, touched, ...form } = useTouched(current)
  const values = isManager ? form.values : current()
  const [isSavingChanges, setSavingChanges] = useState(false)
  // Holds the page only while a manager has unsaved changes. Once settle() has cleared the touched
  // keys, the hold ends.
  useHeldPage(isManager && touched.length > 0)

  // Takes the key first, so that each field can get a handler of its own.
  const onValueChange: RulesFormProps['onValueChange'] = (key) => (value) => {
    // The value can be text or a number, hence Number(). With two managed teams, 1 is refused and
    // 2 goes through. The return comes before change(), so the old choice stays and nothing
    // becomes touched.
    if (key === 'maxTeams' && Number(value) < getMinDraftTeamSize(league)) {
      showDialog(TOO_FEW_TEAMS)
      return
    }
    // followChange gets all the values and the desk, not just the new value, since one choice can
    // affect other rules. Both of its results must reach change() together.
    const { along, changed } = followChange(values, key, value, desk)
    change(changed, along)
  }
  const onSaveRuleChangesPress = async () => {
    setSavingChanges(true)
    // Uses values and touched from the render in which the button was pressed. A name typed during
    // the save isn't in that request and stays touched: in the screen's test, 'Aces' is saved
    // first and 'Aces High' needs a second save.
    settle(await props.saveRules({ changedSettings: touched, leagueId: league.id, values }))
    setSavingChanges(false)
  }

  // Only a manager gets the save button, the section titles and the delete section. During a save
  // just the button is disabled, and the fields can still be edited.
  return (
    <ScreenContainer
      avoidKeyboard
      footer={
        isManager ? (
          <Button
            accessibilityLabel="Save rule changes"
            disabled={isSavingChanges || touched.length === 0}
            loading={isSavingChanges}
            onPress={onSaveRuleChangesPress}
            primary
          >
            Save Rule Changes
          </Button>
        ) : null
      }
      scroll
    >
      <View style={styles.column}>
        {notice}
        <LeagueIdentity
          isFocused={isFocused}
          isManager={isManager}
          league={league}
          leagueName={values.leagueName}
          onNameChange={onValueChange('leagueName')}
        />
        {SETTING_SECTIONS.map(({ cards, title }) => (
          <View key={title} style={styles.cards}>
            {isManager ? (
              <SectionHeader>
                <SectionHeaderSubhead uppercase={false}>{title}</SectionHeaderSubhead>
              </SectionHeader>
            ) : null}
            {cards.map((card) => (
              <SettingsCard
                card={card}
                desk={desk}
                isManager={isManager}
                key={card.title}
                onValueChange={onValueChange}
                values={values}
              />
            ))}
          </View>
        ))}
        {isManager ? <DeleteLeague leagueId={league.id} /> : null}
      </View>
    </ScreenContainer>
  )
}

export const RulesForm = connect(null, { saveRules })(BaseRulesForm)

const styles = StyleSheet.create({
  column: { ...flowColumn, gap: 8 },
  cards: { gap: 8 },
})
