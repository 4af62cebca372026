import { StyleSheet } from 'react-native'
import { Row } from '@/components/table/Row'
import { TableCell } from '@/components/table/TableCell'
import { Text } from '@/components/text/Text'
import type { LiveDraftTeam } from '@/domain/draft/types'
import { TeamRows } from './TeamRows'
import { TeamTitle } from './TeamTitle'
import { tableStyles } from './tableStyles'

interface Props {
  /** Only teams and offers, without a header. The budget is below the team's name. */
  readonly compact?: boolean
  readonly data: readonly LiveDraftTeam[]
  readonly userTeamId: string
}

const dollars = (amount: number | undefined) => `$${amount ?? 0}`

const COLUMNS = [
  {
    title: 'Offer',
    width: 52,
    textOf: ({ currentOffer }: LiveDraftTeam) => (currentOffer ? dollars(currentOffer) : '-'),
  },
  {
    title: 'Max Offer',
    width: 68,
    textOf: ({ maxOfferAllowed }: LiveDraftTeam) => dollars(maxOfferAllowed),
  },
  {
    title: 'Budget',
    width: 64,
    textOf: ({ budgetRemaining }: LiveDraftTeam) => dollars(budgetRemaining),
  },
] as const

const countPlayers = ({ draftResultsPickIds = [] }: LiveDraftTeam) =>
  `Players: ${draftResultsPickIds.length}`

const describeBudget = ({ budgetRemaining, maxOfferAllowed }: LiveDraftTeam) =>
  `${dollars(budgetRemaining)} | Max: ${dollars(maxOfferAllowed)}`

const Header = () => (
  <>
    <TableCell alignItems="flex-start" height={40} style={styles.header}>
      <Text style={tableStyles.header}>Highest Offers</Text>
    </TableCell>
    {COLUMNS.map(({ title, width }) => (
      <TableCell alignItems="flex-end" height={40} key={title} width={width}>
        <Text numberOfLines={1} style={tableStyles.header}>
          {title}
        </Text>
      </TableCell>
    ))}
  </>
)

/** Each team's offer for the nominated player, and its remaining budget. */
export const OffersTable = ({ compact, data, userTeamId }: Props) => (
  <TeamRows
    data={data}
    header={compact ? null : <Header />}
    renderTeam={(team) => (
      <Row even={!team.currentOffer} selected={team.teamId === userTeamId}>
        <TeamTitle subtitle={compact ? describeBudget(team) : countPlayers(team)} team={team} />
        {(compact ? COLUMNS.slice(0, 1) : COLUMNS).map(({ title, textOf, width }) => (
          <TableCell alignItems="flex-end" key={title} width={width}>
            <Text style={tableStyles.figure}>{textOf(team)}</Text>
          </TableCell>
        ))}
      </Row>
    )}
  />
)

const styles = StyleSheet.create({ header: { flex: 1, paddingLeft: 16 } })
