/*
 * Checks how many rows a table renders at first in its two modes, with 20 teams in one section
 * that has a title.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from '../text/Text'
import { Table } from './Table'
import { TableSeparator } from './TableSeparator'

const teams = Array.from({ length: 20 }, (_, index) => `Team ${index + 1}`)

test.each([
  ['draws all rows at once if it scrolls with the page', undefined, 20],
  ['starts with a few rows if it scrolls by itself', true, 9],
])('a table %s', (_name, verticalScrollEnabled, count) => {
  render(
    <Table
      ItemSeparatorComponent={TableSeparator}
      keyExtractor={(team) => team}
      ListFooterComponent={<Text>Totals</Text>}
      renderItem={({ item }) => <Text>{item}</Text>}
      renderSectionHeader={({ section }) => <Text>{section.title}</Text>}
      sections={[{ data: teams, title: 'Standings' }]}
      verticalScrollEnabled={verticalScrollEnabled}
    />,
  )
  // A table that scrolls by itself starts with ten cells: the title takes one, which leaves nine
  // teams.
  expect(screen.getAllByText(/^Team/)).toHaveLength(count)
  // The footer is there from the start, even while eleven teams are still missing.
  expect(screen.getAllByText(/^(Standings|Totals)$/)).toHaveLength(2)
})
