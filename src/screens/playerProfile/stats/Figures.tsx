import { Text } from '@/components/text/Text'
import type { ColumnWidths } from './columnWidths'
import { gameLogStyles as styles } from './gameLogStyles'

interface Props {
  /** Group by group. */
  readonly figures: readonly (readonly string[])[]
  readonly points: string
  readonly widths: ColumnWidths
  /** They are the names of the columns. */
  readonly isHeading?: boolean
}

/** The points and the figures of a line. */
export const Figures = ({ figures, isHeading, points, widths }: Props) => {
  const role = isHeading ? 'columnheader' : 'cell'
  return (
    <>
      <Text
        numberOfLines={1}
        role={role}
        style={[isHeading ? styles.heading : styles.points, { width: widths.points }]}
      >
        {points}
      </Text>
      {figures.map((group, place) =>
        group.map((figure, column) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a column has no other name than its place
            key={`${place}.${column}`}
            numberOfLines={1}
            role={role}
            style={[
              isHeading ? styles.heading : styles.figure,
              column === 0 && styles.groupStart,
              { width: widths.columns[place]?.[column] },
            ]}
          >
            {figure}
          </Text>
        )),
      )}
    </>
  )
}
