import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { FlatList } from '@/components/scroll/lists'
import { Row } from '@/components/table/Row'
import { COLORS } from '@/components/theme/colors'
import type { LiveDraftTeam } from '@/domain/draft/types'

interface Props {
  readonly data: readonly LiveDraftTeam[]
  readonly header: ReactElement | null
  readonly renderTeam: (team: LiveDraftTeam, index: number) => ReactElement
}

const HEADER = [0]

/** A row for each team, under a header that stays in view, if any. */
export const TeamRows = ({ data, header, renderTeam }: Props) => (
  <FlatList
    data={data}
    keyExtractor={({ teamId }) => teamId}
    ListHeaderComponent={header && <Row header>{header}</Row>}
    renderItem={({ index, item }) => renderTeam(item, index)}
    stickyHeaderIndices={header ? HEADER : undefined}
    style={styles.list}
  />
)

const styles = StyleSheet.create({ list: { backgroundColor: COLORS.WHITE, flex: 1 } })
