import { Text } from '@/components/text/Text'
import type { ColumnWidths } from './columnWidths'
import { gameLogStyles as styles } from './gameLogStyles'

interface Props {
  /** A list for each group of columns. */
  readonly figures: readonly (readonly string[])[]
  readonly points: string
  readonly widths: ColumnWidths
  /** Whether the texts are the names of the columns. */
  readonly isHeading?: boolean
}

/** The points and the figures of a row. */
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
            // biome-ignore lint/suspicious/noArrayIndexKey: the columns have no ids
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
