/*
 * Shows the form for joining a public league and submits it. `choice` holds what the user picked;
 * `useOpenDrafts` loads days and leagues for it and returns `drafts.chosen`, the same choice
 * without a day or league that isn't on offer. The functions of `draftChoice` build the next
 * choice, so fields that depend on each other change together. Submitting passes `drafts.chosen`
 * to `getMyTeam`, and a refusal comes back as messages above the button.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { draftFormat } from '@/domain/constants'
import { isLiveDraftLobbyOpen } from '@/domain/game/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useShown } from '@/loading/useShown'
import { useSubmission } from '@/loading/useSubmission'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { FormErrors } from '../FormErrors'
import { RadioRow } from '../RadioRow'
import { SectionTitle } from '../SectionTitle'
import { DraftTimes } from './DraftTimes'
import { canGetTeam, type DraftChoice, firstChoice, withAutodraft, withFormat } from './draftChoice'
import { getMyTeam } from './getMyTeam'
import { loadDraftDays, loadPublicDrafts } from './openDrafts'
import { useOpenDrafts } from './useOpenDrafts'

/**
 * `connect` binds the thunks to the store, so calling one from the props dispatches it and returns
 * its promise, which the loads and the submission await.
 */
const connector = connect(
  ({ gameState }: RootState) => ({ isLobbyOpen: isLiveDraftLobbyOpen(gameState) }),
  { getMyTeam, loadDraftDays, loadPublicDrafts },
)

type Props = ConnectedProps<typeof connector> & FocusProps

const FORMATS = [draftFormat.standard, draftFormat.salaryCap] as const

/** Other ways to join a league. */
const LINKS = [
  ['fanLeagues', 'Fan leagues', SCREENS.FAN_LEAGUES.KEY],
  ['receivedInvite', 'Received invite', SCREENS.RECEIVED_INVITE.KEY],
] as const

export const BaseJoinLeagueScreen = ({ isFocused, isLobbyOpen, ...props }: Props) => {
  // The lobby's state is read for the first render only. If it opens or closes later, the
  // urgencies on offer change when the user next picks a format.
  const [choice, setChoice] = useState(() => firstChoice(isLobbyOpen))
  const [messages, setMessages] = useState<readonly string[]>([])
  const drafts = useOpenDrafts(isFocused, choice, props)
  useShown(isFocused, () => setMessages([]))
  // Any change by the user removes the last refusal, which was about the former choice.
  const choose = (chosen: DraftChoice) => {
    setChoice(chosen)
    setMessages([])
  }

  const { isPending, submit } = useSubmission(async (isHere) => {
    setMessages([])
    // Submits `drafts.chosen` rather than `choice`, whose day may be empty or whose league may no
    // longer be on offer.
    const refusal = await props.getMyTeam(drafts.chosen, isHere)
    if (!refusal) return
    setMessages(refusal.messages)
    if (!refusal.isFull) return
    // Drops the held leagues of this day and format, which makes `useOpenDrafts` load them again.
    // The messages stay, because this path doesn't go through `choose`.
    drafts.forgetLeagues()
    // The league must be cleared as well: `useOpenDrafts` matches it by id without looking at its
    // room, so a full league in the new list would still be selected and could be submitted again.
    // The updater form keeps changes made during the request.
    setChoice((held) => ({ ...held, leagueId: '' }))
  })

  // An automatic draft also has the standard format, so the format's radio buttons must check
  // `isAutodraft` too, or two would be selected at once.
  const { format, isAutodraft } = choice
  return (
    <ScreenContainer column narrow scroll testID="JOIN_LEAGUE_SCREEN">
      <Card>
        <SectionTitle indented>{i18nService.t('joinLeagueScreen.draftType')}</SectionTitle>
        {FORMATS.map((offered) => (
          <RadioRow
            checked={!isAutodraft && offered === format}
            key={offered}
            label={i18nService.t(`leagueRules.draftItems.draftFormatOptions.${offered}`)}
            onPress={() => choose(withFormat(choice, offered, isLobbyOpen))}
          />
        ))}
        <CardItem divider padding={0}>
          <RadioRow
            checked={isAutodraft}
            label="Autodraft"
            onPress={() => choose(withAutodraft(choice))}
          />
        </CardItem>
        {isAutodraft ? null : (
          <>
            <SectionTitle indented>{i18nService.t('joinLeagueScreen.draftDate')}</SectionTitle>
            <DraftTimes drafts={drafts} onChange={(change) => choose({ ...choice, ...change })} />
          </>
        )}
        <View style={styles.end}>
          <FormErrors messages={messages} />
          <Button
            accessibilityLabel="get my team"
            convert
            disabled={!canGetTeam(drafts.chosen)}
            loading={isPending}
            onPress={submit}
          >
            {i18nService.t('joinLeagueScreen.getMyTeam').toUpperCase()}
          </Button>
          <View style={styles.links}>
            {LINKS.map(([text, accessibilityLabel, route]) => (
              <View key={route} style={styles.link}>
                <Button
                  accessibilityLabel={accessibilityLabel}
                  disabled={isPending}
                  onPress={() => debouncedNavigate(route)}
                  text
                >
                  {i18nService.t(`joinLeagueScreen.${text}`)}
                </Button>
              </View>
            ))}
          </View>
        </View>
      </Card>
    </ScreenContainer>
  )
}

/** Joins a public league, which the user chooses by its draft. */
export const JoinLeagueScreen = withNavigationFocus(connector(BaseJoinLeagueScreen))

/**
 * Links share the width of a row and move to the next row when their labels don't fit.
 */
const styles = StyleSheet.create({
  end: { gap: 16, padding: 16 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  link: { flexGrow: 1 },
})
