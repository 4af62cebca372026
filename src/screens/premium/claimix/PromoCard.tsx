/*
 * Shows a card with a few suggested players, a title bar that folds it and a button to the full
 * list. The parent passes the suggestions and their load status, the connector turns them into
 * `picks` with data from the store, and the card then loads league data for just those players. So
 * there are two load states: `props.status` belongs to the suggestions and decides between spinner
 * and text, while the local `status` only holds back the action of each row. Whether the card is
 * folded is kept in storage and outlasts the component.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getLeaguePlayersV3 } from '@/api/vuzazad/actions/playerLists'
import { Button } from '@/components/button/Button'
import { RowButtons } from '@/components/button/RowButtons'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { useLoadOnce } from '@/loading/useLoad'
import { debouncedPush } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { syncStorage } from '@/platform/storage/storage'
import type { RootState } from '@/store/types'
import { PLAYER_ROW_HEIGHT, PlayerRow } from './PlayerRow'
import { PromoTitle } from './PromoTitle'
import { playerIncludes } from './playerIncludes'
import { createPromoPicks, MOST_PICKS } from './promoPicks'
import type { ClaimixEntry } from './suggestions'

interface OwnProps {
  /** Whether the suggestions have loaded. */
  readonly status: ReturnType<typeof useLoadOnce>['status']
  /**
   * The order matters: picks are taken from the front, so the best have to come first.
   */
  readonly suggestions: readonly ClaimixEntry[]
}

/**
 * `connect` runs the outer function once for each mounted card. Each card so gets its own
 * `getPicks`, and two cards don't share what it keeps between calls.
 */
const connector = connect(
  () => {
    const getPicks = createPromoPicks()
    return (state: RootState, { suggestions }: OwnProps) => getPicks(state, suggestions)
  },
  { getLeaguePlayersV3 },
)

/**
 * The storage key has no league or team in it, so one folded state holds for all of them.
 */
const STATE = 'qor.claimix.promo'

const SEE_ALL = {
  linkModule: 'Velora Feature Card',
  linkName: 'See Your Full List',
  linkPosition: '1:1',
  linkType: 'Velora Access Point',
} as const

/**
 * Defined outside the component, as it needs no props; the button gets the same function on each
 * render.
 */
const seeAll = () => {
  Analytics.shared.trackAction(SEE_ALL)
  debouncedPush(SCREENS.CLAIMIX.KEY)
}

/**
 * Gives the translation key for a card without players. A failed load is checked first: with
 * 'failed' the result is 'velora.notLoaded.players', even before the draft.
 */
const textFor = (status: OwnProps['status'], isBeforeDraft: boolean) => {
  if (status === 'failed') return 'velora.notLoaded.players'
  return isBeforeDraft ? 'velora.afterDraft' : 'velora.nobodyToSuggest'
}

const BasePromoCard = (props: OwnProps & ConnectedProps<typeof connector>) => {
  const { id, isBeforeDraft, picks } = props
  const isLoading = props.status === 'loading'
  useLanguage()
  // The function form makes React read the storage on the first render only. A missing value, like
  // any other than 'collapsed', leaves the card open.
  const [isCollapsed, setCollapsed] = useState(() => syncStorage.getItem(STATE) === 'collapsed')
  // Storage and state have to change together, or the next mount would show the card the other way
  // round.
  const toggle = () => {
    syncStorage.setItem(STATE, isCollapsed ? 'expanded' : 'collapsed')
    setCollapsed(!isCollapsed)
  }

  // Players on waivers get a different button, and only the server knows who is on waivers.
  const playerIds = picks.map(({ player }) => player.qorGlobalEntityId)
  // The chosen week is the current one here, so for week 5 the request asks for the rank and
  // points of week 5 and leaves out the season's projected points.
  const include = playerIncludes({ ...id, chosenWeek: id.week })
  // A rejected request becomes the value `false`, so the promise given to `useLoadOnce` doesn't
  // reject.
  const loadPlayers = () =>
    props.getLeaguePlayersV3({ include, leagueId: id.leagueId, playerIds }).catch(() => false)
  // Without picks the condition is false, as there would be no ids to ask for.
  const { status } = useLoadOnce(playerIds.length > 0, loadPlayers, playerIds)

  // Rows appear as soon as there are picks, with their action `undefined` until the league data
  // has loaded. The text for an empty card needs both no picks and no running load. Folding hides
  // all of this but keeps the title and the button to the full list.
  return (
    <View style={styles.card} testID="claimixPromo">
      <PromoTitle isCollapsed={isCollapsed} onToggle={picks.length ? toggle : undefined} />
      {isCollapsed ? null : (
        <>
          <RowButtons order={playerIds}>
            {picks.map((pick) => (
              <PlayerRow
                {...pick}
                key={pick.player.qorGlobalEntityId}
                valueDelta
                vuzazadTeamAction={status === 'loading' ? undefined : pick.vuzazadTeamAction}
              />
            ))}
          </RowButtons>
          {isLoading ? (
            <ActivityIndicator
              accessibilityLabel="Loading"
              color={COLORS.CERULEAN}
              size="large"
              style={styles.spinner}
            />
          ) : null}
          {picks.length || isLoading ? null : (
            <View style={styles.nobody}>
              <Text style={styles.nobodyText}>
                {i18nService.t(textFor(props.status, isBeforeDraft))}
              </Text>
            </View>
          )}
        </>
      )}
      <View style={styles.footer}>
        <Button accessibilityLabel="See your full list" convert onPress={seeAll} uppercase>
          {i18nService.t('velora.seePlayers')}
        </Button>
      </View>
    </View>
  )
}

export const PromoCard = connector(BasePromoCard)

/**
 * The height of a full set of rows, which the spinner and the empty text share. It follows
 * MOST_PICKS, so a change there resizes both.
 */
const ROOM = { height: MOST_PICKS * PLAYER_ROW_HEIGHT }

const styles = StyleSheet.create({
  card: {
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    marginHorizontal: 8,
    marginVertical: 8,
    overflow: 'hidden',
  },
  // The spinner is as high as the players' rows, so that the page doesn't move when they appear.
  spinner: ROOM,
  nobody: { ...ROOM, alignItems: 'center', justifyContent: 'center' },
  nobodyText: { ...LETTERING.text, color: COLORS.SCORPION },
  footer: { alignSelf: 'center', maxWidth: 424, padding: 16, width: '100%' },
})
