/*
 * Draws the footer of a profile outside the draft room: comparison, one team action and the watch
 * button. The view's action is a key into a table that supplies the caption and the button, so the
 * component itself needs no branch per action. Buttons get what they need from the footer's props,
 * and the presses of most of them are handled by the caller.
 */
import { memo, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { AddPlayerButton } from '@/components/player/AddPlayerButton'
import { BarredAddition, BarredMove, BarredTrade } from '@/components/player/BarredMove'
import { DropPlayerButton } from '@/components/player/DropPlayerButton'
import { COLORS } from '@/components/theme/colors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_COMPARE_PLAYERS } from '@/config/features/features'
import { SCREENS } from '@/navigation/screens'
import type { ProfileView } from '../profileView'
import { FooterAction, FooterBar, FooterSeparator } from './FooterAction'

interface Props {
  /** Whether the user's team has already claimed the player. */
  readonly isClaimed: boolean
  /** True if the player comparison has opened the profile. */
  readonly compareDisabled: boolean
  /**
   * Used only by the drop button, together with the player's and the team's id.
   */
  readonly leagueId: string
  readonly onAddPlayerClaimButtonPress: () => void
  readonly onClaimBudgetPlayerPress: () => void
  readonly onComparePlayerPress: () => void
  readonly onTradePlayerPress: () => void
  readonly onWatch: () => void
  readonly playerId: string
  /** Id of the team that owns the player this week. */
  readonly playerTeamId: string
  /**
   * Picks the entry of `TEAM_ACTIONS`, and with it the caption and the button.
   */
  readonly vuzazadTeamAction: ProfileView['action']
  /** `null` while a change is being saved. */
  readonly watching: boolean | null
}

/**
 * One entry of the table below. `button` is a function, so nothing is created for the actions that
 * aren't shown. `claimedCaption` is needed only where a claim changes the wording. The table's
 * type demands an entry for each action, so a new one doesn't compile until it is added there.
 */
interface TeamAction {
  readonly caption: string
  readonly claimedCaption?: string
  readonly button: (props: Props) => ReactNode
}

/** What the user's team can do with the player. */
const TEAM_ACTIONS: Readonly<Record<ProfileView['action'], TeamAction | null>> = {
  ADD: {
    caption: 'ADD',
    button: ({ playerId }) => (
      <AddPlayerButton fromScreen={SCREENS.PLAYER_PROFILE_CAROUSEL.KEY} playerId={playerId} />
    ),
  },
  CLAIM: {
    caption: 'CLAIM',
    claimedCaption: 'CLAIMED',
    // `on` shows the claim that already exists, but the button can still be pressed, and the
    // caller's handler decides what happens then.
    button: ({ isClaimed, onAddPlayerClaimButtonPress }) => (
      <Button
        accessibilityLabel="Claim player"
        on={isClaimed}
        onPress={onAddPlayerClaimButtonPress}
        waiver
      />
    ),
  },
  CLAIM_BUDGET: {
    caption: 'CLAIM',
    claimedCaption: 'CLAIMED',
    button: ({ isClaimed, onClaimBudgetPlayerPress }) => (
      <Button
        accessibilityLabel="Claim budget player"
        on={isClaimed}
        onPress={onClaimBudgetPlayerPress}
        waiver
      />
    ),
  },
  DISABLED: {
    caption: 'ADD',
    // Keeps the caption of an ordinary addition; only the button differs.
    button: () => <BarredAddition />,
  },
  DROP: {
    caption: 'DROP',
    button: ({ leagueId, playerId, playerTeamId }) => (
      <DropPlayerButton leagueId={leagueId} playerId={playerId} teamId={playerTeamId} />
    ),
  },
  LOCKED: { caption: 'LOCKED', button: () => <BarredMove barred="LOCKED" /> },
  NONE: null,
  NO_CLAIMS: { caption: 'CLAIM', button: () => <BarredMove barred="NO_CLAIMS" /> },
  NO_MANAGER: { caption: 'NO TRADES', button: () => <BarredMove barred="NO_MANAGER" /> },
  NO_TRADES: { caption: 'NO TRADES', button: () => <BarredTrade /> },
  TRADE: {
    caption: 'TRADE',
    button: ({ onTradePlayerPress }) => (
      <Button accessibilityLabel="Trade" onPress={onTradePlayerPress} trade />
    ),
  },
  UNDROPPABLE: {
    caption: 'UNDROPPABLE',
    // A plain view and not a button, so it doesn't react to presses. `styles` is declared further
    // down, which works because this function runs only during a render.
    button: () => (
      <View style={styles.undroppable}>
        <Icon color={COLORS.WHITE} name={ICON_TYPES.VUZAZAD_REMOVE} size={24} />
      </View>
    ),
  },
}

/** The buttons of a profile outside the draft room. */
export const PlayerProfileFooter = memo((props: Props) => {
  const { compareDisabled, onComparePlayerPress, onWatch, vuzazadTeamAction, watching } = props
  // The feature is looked up during a render. Because of `memo`, a change of the feature alone
  // doesn't redraw the footer; a prop has to change as well.
  const canCompare = !compareDisabled && FeatureService.shared.isKeyEnabled(FEATURE_COMPARE_PLAYERS)
  const teamAction = TEAM_ACTIONS[vuzazadTeamAction]
  // `NONE` has a `null` entry, so all three names are `undefined` then and the team action is left
  // out. For the others, the claimed caption defaults to the normal one: a claimed player reads
  // 'CLAIMED' under `CLAIM`, but still 'TRADE' under `TRADE`.
  const { button, caption, claimedCaption = caption } = teamAction ?? {}
  // The comparison brings its own separator, so the later one is dropped if no team action follows
  // it; otherwise two lines would stand side by side. With all three buttons the bar reads
  // compare, line, action, line, watch. The spinner depends on `null` exactly, since `false` means
  // a player who isn't watched.
  return (
    <FooterBar>
      {canCompare ? (
        <>
          <FooterAction caption="COMPARE">
            <Button accessibilityLabel="Compare" compare onPress={onComparePlayerPress} />
          </FooterAction>
          <FooterSeparator />
        </>
      ) : null}
      {button && caption ? (
        <FooterAction caption={(props.isClaimed && claimedCaption) || caption}>
          {button(props)}
        </FooterAction>
      ) : null}
      {teamAction || !canCompare ? <FooterSeparator /> : null}
      <FooterAction caption="WATCH">
        {watching === null ? (
          <ActivityIndicator accessibilityLabel="Loading" color={COLORS.CERULEAN} />
        ) : (
          <Button accessibilityLabel="Watch" on={watching} onPress={onWatch} watch />
        )}
      </FooterAction>
    </FooterBar>
  )
})

/**
 * At 40 by 40 the box fits into the 44 that `FooterAction` reserves for a button, so the caption
 * stays level with its neighbours.
 */
const styles = StyleSheet.create({
  undroppable: {
    alignItems: 'center',
    backgroundColor: COLORS.MERCURY,
    borderRadius: 8,
    height: 40,
    justifyContent: 'center',
    width: 40,
  },
})
