/*
 * Draws one pending claim: a delete button, the players and, where asked for, a drag handle and a
 * field for the bid. The row saves nothing itself. Deleting and bidding go through callbacks from
 * the list, and the sorting props are handed on to the handle. The sorting state and the running
 * deletion together decide whether the delete button can be pressed.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ConcernedContext, namedGroup } from '@/components/button/concernedButtons'
import { CardItem } from '@/components/card/CardItem'
import { CallToActionCard } from '@/components/feedCards/CallToActionCard'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { SortHandle, type SortHandleProps } from '@/components/sortableList/SortHandle'
import { COLORS } from '@/components/theme/colors'
import type { PlayerDetail } from '@/domain/player/selectors'
import { getWaiverEndDateText } from '@/domain/waiver/waiverEnd'
import { useSubmission } from '@/loading/useSubmission'
import { ClaimPlayers } from './ClaimPlayers'
import { askToDelete } from './claimChanges'
import { OfferField } from './OfferField'
import type { PendingClaim } from './waiversView'

interface Props extends SortHandleProps {
  readonly claim: PendingClaim
  readonly hidePlayerRank: boolean
  readonly onDelete: () => Promise<void>
  /**
   * Has to resolve with false if the bid wasn't saved: `OfferField` then keeps the typed text,
   * while true lets it show the saved bid again.
   */
  readonly onSubmitBudget: (budget: string) => Promise<boolean>
  /** Shows a field for the bid. */
  readonly showBudget: boolean
  /**
   * `ClaimList` also passes false for a lone claim, which has nowhere to move.
   */
  readonly sortingEnabled: boolean
  readonly title: string
}

/**
 * The separator stays even without a team: a player at position "C" then gets the club text " -
 * C".
 */
const textsOf = ({ name, position, qorTeamAbbr }: PlayerDetail) => ({
  club: `${qorTeamAbbr ?? ''} - ${position}`,
  name,
})

/** A pending claim. With `sortingEnabled`, it can be dragged to change the order. */
export const WaiverRequestRow = ({ claim, title, ...props }: Props) => {
  const { active, hidePlayerRank, onMove, onStartReorder, toggleRowActive } = props
  // A press doesn't run `submit` directly but hands it to `askToDelete`, together with the claim.
  const deletion = useSubmission(props.onDelete)
  // Disables the button while the row is active in the sorting or its deletion is running, so a
  // second press can't send the same deletion again. The icon turns paler by the same value.
  const isFixed = active || deletion.isPending
  // `ClaimPlayers` gets no `offer` here, so no bid follows the name; with `showBudget` the bid
  // stands in the field below.
  return (
    <View style={styles.card}>
      <CallToActionCard headerText={title} timestamp={getWaiverEndDateText(claim.endDate)}>
        <CardItem body padding={8}>
          <View {...namedGroup(title)} style={styles.row}>
            <ConcernedContext value={title}>
              <Button
                accessibilityLabel="Delete"
                disabled={isFixed}
                icon
                onPress={() => askToDelete(claim, deletion.submit)}
              >
                <Icon
                  color={isFixed ? COLORS.SILVER : COLORS.SCORPION}
                  name={ICON_TYPES.TRASH}
                  size={24}
                />
              </Button>
            </ConcernedContext>
            <ClaimPlayers
              addPlayer={claim.addPlayer}
              dropPlayer={claim.dropPlayer}
              hidePlayerRank={hidePlayerRank}
              tab="pending"
              textsOf={textsOf}
            />
            {props.sortingEnabled ? (
              <SortHandle
                active={active}
                onMove={onMove}
                onStartReorder={onStartReorder}
                toggleRowActive={toggleRowActive}
              />
            ) : null}
          </View>
          {props.showBudget ? (
            <View style={styles.offer}>
              <OfferField budget={claim.budget} onSubmit={props.onSubmitBudget} />
            </View>
          ) : null}
        </CardItem>
      </CallToActionCard>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { paddingBottom: 8, paddingHorizontal: 8 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  offer: { paddingHorizontal: 8, paddingTop: 16 },
})
