/*
 * Builds the card for a selected league that has not drafted yet. The connector derives one
 * `setup` object from the store, and the card hands parts of it to the draft block, the fill block
 * and the team rows. Actions go the other way, from the children's callbacks to the store. Local
 * state covers just the time a request is under way: an invitation being prepared, or a switch
 * whose new value is not confirmed yet.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Card } from '@/components/card/Card'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { useStillWanted } from '@/loading/useStillWanted'
import { onInviteFriendsButtonPress } from '@/screens/home/myLeagues/leaguePresses'
import type { RootState } from '@/store/types'
import type { PressedTeam } from '../standings/TeamCell'
import { DraftBlock } from './DraftBlock'
import { FillBlock } from './FillBlock'
import { LeagueSetupTeamItem } from './LeagueSetupTeamItem'
import { addDraftToCalendar, allowInvitations } from './setupActions'
import { createSetupView, type PredraftDivision } from './setupView'

interface OwnProps {
  readonly onTeamRowPress: (team: PressedTeam) => void
}

const connector = connect(
  () => {
    // Created inside the factory so that each mounted card has its own view, and instances don't
    // share what it keeps.
    const getSetup = createSetupView()
    return (state: RootState) => ({ setup: getSetup(state) })
  },
  { addDraftToCalendar, allowInvitations, onInviteFriendsButtonPress },
)

type Props = ConnectedProps<typeof connector> & OwnProps

/** A league before its draft: the draft's time, the teams, and ways to fill open places. */
export const BaseLeagueSetupCard = ({ onTeamRowPress, setup, ...props }: Props) => {
  // Held here and not in the fill block, because the work it tracks is started here.
  const [isInviting, setInviting] = useState(false)
  /** The switch's new value until the server has answered. */
  const [nextMembersInvite, setNextMembersInvite] = useState<boolean>()
  const ask = useStillWanted()
  // The result is ignored; the hook is called so that a change of language renders the texts
  // again.
  useLanguage()
  // Must stay below the hooks: React needs the same hooks to run on each render, with or without a
  // league.
  if (!setup) return null

  const { draft, isFull, isManager, leagueId } = setup
  // `??` and not `||`, since a pending `false` is a real value. With the setting on, turning the
  // switch off gives `false ?? true`, which is `false`; `||` would make it jump back to on at
  // once.
  const isMembersInvite = nextMembersInvite ?? setup.isMembersInvite
  const mayInvite = isManager || isMembersInvite
  // The button stays disabled until the action settles, which keeps a second press from starting
  // another invitation.
  const invite = async () => {
    setInviting(true)
    await props.onInviteFriendsButtonPress(leagueId)
    setInviting(false)
  }
  // With the setting off, a press stores `true` and the switch moves immediately. Once the save
  // has ended, clearing the value shows the store's setting again: on if it was saved, off if it
  // was refused. `ask` has to run before the wait, so that `isWanted` can tell afterwards whether
  // this call may still change the state.
  const toggle = async (membersInvite: boolean) => {
    const isWanted = ask()
    setNextMembersInvite(membersInvite)
    await props.allowInvitations({ leagueId, membersInvite })
    if (isWanted()) setNextMembersInvite(undefined)
  }
  return (
    <Card>
      {draft ? (
        <DraftBlock {...draft} isManager={isManager} onAddToCalendar={props.addDraftToCalendar} />
      ) : null}
      {mayInvite && !isFull ? (
        <FillBlock {...setup} isInviting={isInviting} onInvite={invite} />
      ) : null}
      {isManager && !isFull ? (
        <View style={styles.row}>
          <ToggleWithWords
            accessibilityLabel="Allow managers to invite toggle"
            onValueChange={toggle}
            value={isMembersInvite}
          >
            <Text style={styles.text}>Allow managers to invite</Text>
          </ToggleWithWords>
        </View>
      ) : null}
      {mayInvite && isFull ? (
        <View style={styles.row}>
          <Text style={styles.text}>{i18nService.t('leagueStandingsScreen.leagueIsFull')}</Text>
          <Icon color={COLORS.JADE} name={ICON_TYPES.CHECK_FILL} size={24} />
        </View>
      ) : null}
      {setup.divisions.map((division) => (
        <Division
          {...division}
          key={`predraftDivision:${leagueId}:${division.divisionId}`}
          onTeamRowPress={onTeamRowPress}
        />
      ))}
    </Card>
  )
}

/**
 * Without a title, as when the league doesn't use divisions, the heading falls back to the
 * translated word for teams.
 */
const Division = ({ divisionTitle, onTeamRowPress, teams }: OwnProps & PredraftDivision) => (
  <View>
    <View style={styles.row}>
      <Text accessibilityRole="header" style={styles.division}>
        {divisionTitle ?? i18nService.t('leagueStandingsScreen.teams').toUpperCase()}
      </Text>
    </View>
    {teams.map((team) => (
      <LeagueSetupTeamItem key={team.teamId} onTeamRowPress={onTeamRowPress} team={team} />
    ))}
  </View>
)

/**
 * The unconnected card is exported too, so it can be rendered with a plain `setup`.
 */
export const LeagueSetupCard = connector(BaseLeagueSetupCard)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopColor: rgba(COLORS.BLACK, 0.04),
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 16,
    height: 56,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  text: { ...LETTERING.text, color: COLORS.MINE_SHAFT },
  division: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
})
