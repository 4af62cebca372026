import { StyleSheet } from 'react-native'
import { Row } from '@/components/table/Row'
import { TableCell } from '@/components/table/TableCell'
import { Text } from '@/components/text/Text'
import type { LiveDraftTeam } from '@/domain/draft/types'
import { TeamRows } from './TeamRows'
import { TeamTitle } from './TeamTitle'
import { tableStyles } from './tableStyles'

interface Props {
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

/** Each team's offer for the nominated player, and its remaining budget. */
export const OffersTable = ({ data, userTeamId }: Props) => (
  <TeamRows
    data={data}
    header={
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
    }
    renderTeam={(team) => (
      <Row even={!team.currentOffer} selected={team.teamId === userTeamId}>
        <TeamTitle subtitle={`Players: ${team.draftResultsPickIds?.length ?? 0}`} team={team} />
        {COLUMNS.map(({ title, textOf, width }) => (
          <TableCell alignItems="flex-end" key={title} width={width}>
            <Text style={tableStyles.figure}>{textOf(team)}</Text>
          </TableCell>
        ))}
      </Row>
    )}
  />
)

const styles = StyleSheet.create({ header: { flex: 1, paddingLeft: 16 } })
