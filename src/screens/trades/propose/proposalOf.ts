import { textOrEmpty, textsOrNone } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/** What the steps of a proposal hand on; the user is the trader, whom he asks is the tradee. */
export const proposalOf = (params: unknown) => {
  const sent = recordAt(params)
  return {
    tradeeDraftPickIds: textsOrNone(sent.tradeeDraftPickIds),
    tradeePlayerIds: textsOrNone(sent.tradeePlayerIds),
    tradeeTeamId: textOrEmpty(sent.tradeeTeamId),
    traderDraftPickIds: textsOrNone(sent.traderDraftPickIds),
    traderDropPlayerIds: textsOrNone(sent.traderDropPlayerIds),
    traderPlayerIds: textsOrNone(sent.traderPlayerIds),
  }
}

export type Proposal = ReturnType<typeof proposalOf>
