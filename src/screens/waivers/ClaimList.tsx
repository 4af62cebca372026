/*
 * Lists a team's pending claims as rows that can be reordered, deleted or given a new bid. The
 * claims arrive as an array and are split into a lookup by id and a list of ids; `useSavedOrder`
 * returns the order to show, and each row's number is its place in that order. Changes go out
 * through the connected actions, with the league and team ids added here.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { RowButtons } from '@/components/button/RowButtons'
import { SortableList } from '@/components/sortableList/SortableList'
import { useSavedOrder } from '@/components/sortableList/useSavedOrder'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_WAIVER_BUDGET_SORTING } from '@/config/features/features'
import { changeOffer, changeOrder, deleteClaim } from './claimChanges'
import { WaiverRequestRow } from './WaiverRequestRow'
import type { WaiversView } from './waiversView'

const connector = connect(null, { changeOffer, changeOrder, deleteClaim })

type OfView = Pick<WaiversView, 'claims' | 'hidePlayerRank' | 'id' | 'showBudget'>

interface Props extends OfView, ConnectedProps<typeof connector> {
  /** Switches the page's scrolling off while a claim is dragged. */
  readonly letPageScroll: (scrollEnabled: boolean) => void
}

const BaseClaimList = ({ claims, id, letPageScroll, showBudget, ...props }: Props) => {
  const { leagueId, teamId } = id
  // An object lists keys that look like whole numbers in numeric order, so it can't carry the
  // team's order. That is why `order` travels separately.
  const items = Object.fromEntries(claims.map((claim) => [claim.claimId, claim]))
  const { onReleaseRow, order } = useSavedOrder({
    items,
    letPageScroll,
    order: claims.map(({ claimId }) => claimId),
    // The ids are sent as one string: `['7', '3']` becomes "7,3".
    save: (arranged) => props.changeOrder({ leagueId, teamId, waiverRequestIds: arranged.join() }),
  })
  // Without bids the claims can be sorted; with bids the feature flag decides. A single claim gets
  // no handle in either case, as the row also asks for `order.length > 1`.
  const canSort = !showBudget || FeatureService.shared.isKeyEnabled(FEATURE_WAIVER_BUDGET_SORTING)

  return (
    <RowButtons order={order}>
      <SortableList
        items={items}
        onReleaseRow={onReleaseRow}
        order={order}
        renderRow={({ item: claim, ...handle }) => {
          const ofClaim = { leagueId, teamId, waiverRequestId: claim.claimId }
          return (
            <WaiverRequestRow
              {...handle}
              claim={claim}
              hidePlayerRank={props.hidePlayerRank}
              onDelete={() => props.deleteClaim(ofClaim)}
              onStartReorder={() => letPageScroll(false)}
              onSubmitBudget={(waiverBudget) => props.changeOffer({ ...ofClaim, waiverBudget })}
              showBudget={showBudget}
              sortingEnabled={canSort && order.length > 1}
              title={`Claim ${order.indexOf(claim.claimId) + 1}`}
            />
          )
        }}
      />
    </RowButtons>
  )
}

/** The pending claims, in the order that the team chose. */
export const ClaimList = connector(BaseClaimList)
