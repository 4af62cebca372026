import { textParams } from '@/navigation/textParams'
import { recordAt } from '@/util/shapeRecord'

const readPlayers = textParams('playerId', 'selectedPlayerId')
const readView = textParams('pageDetail', 'siteSection', 'siteSubsection')

/** Who is to be compared, and on which page the user asked for it. */
export const comparisonOf = (params: unknown) => ({
  ...readPlayers(params),
  fromAnalytics: readView(recordAt(params, 'fromAnalytics')),
})

export type ComparisonRoute = ReturnType<typeof comparisonOf>
