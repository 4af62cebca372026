import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { SortableList } from '@/components/sortableList/SortableList'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_WAIVER_BUDGET_SORTING } from '@/config/features/features'
import { askToDelete, changeOffer, changeOrder } from './claimChanges'
import { WaiverRequestRow } from './WaiverRequestRow'
import type { WaiversView } from './waiversView'

const connector = connect(null, { askToDelete, changeOffer, changeOrder })

type OfView = Pick<WaiversView, 'claims' | 'hidePlayerRank' | 'id' | 'showBudget'>

interface Props extends OfView, ConnectedProps<typeof connector> {
  /** Holds the page while a claim is dragged, and lets it go again. */
  readonly letPageScroll: (scrollEnabled: boolean) => void
}

const BaseClaimList = ({ claims, id, letPageScroll, showBudget, ...props }: Props) => {
  const { leagueId, teamId } = id
  /** What the user has just arranged, until the last order has been sent. */
  const [newOrder, setNewOrder] = useState<readonly string[] | null>(null)
  const items = Object.fromEntries(claims.map((claim) => [claim.claimId, claim]))
  const held = claims.map(({ claimId }) => claimId)
  const order = newOrder?.filter((claimId) => items[claimId]) ?? held
  const canSort = !showBudget || FeatureService.shared.isKeyEnabled(FEATURE_WAIVER_BUDGET_SORTING)

  const onReleaseRow = async (_claimId: string, arranged: readonly string[]) => {
    letPageScroll(true)
    if (arranged.join() === order.join()) return
    setNewOrder(arranged)
    await props.changeOrder({ leagueId, teamId, waiverRequestIds: arranged.join() })
    setNewOrder((latest) => (latest === arranged ? null : latest))
  }

  return (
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
            onDelete={() => props.askToDelete(ofClaim)}
            onStartReorder={() => letPageScroll(false)}
            onSubmitBudget={(waiverBudget) => props.changeOffer({ ...ofClaim, waiverBudget })}
            showBudget={showBudget}
            sortingEnabled={canSort && order.length > 1}
            title={`Claim ${order.indexOf(claim.claimId) + 1}`}
          />
        )
      }}
    />
  )
}

/** The claims that wait, in the order in which they are tried. */
export const ClaimList = connector(BaseClaimList)
