/*
 * Lays out a table with seasons as rows and the caller's columns beside the year. `seasonsOf`
 * decides which rows there are; for each row the season's feat goes through each column's `show`,
 * and `Content` turns the result into a cell. A column's `width` settles both its size and its
 * alignment, in the header and in the rows alike, so the two stay in line.
 */
import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { TableSeparator } from '@/components/table/TableSeparator'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import type { TextKey } from '@/i18n/TextKey'
import { useLanguage } from '@/i18n/useLanguage'

/**
 * The title is also the React key of the column's header and cells, so two columns of one table
 * can't share a title.
 */
export interface SeasonColumn<Feat> {
  readonly title: TextKey
  /** Default: the column fills the space that the others leave. */
  readonly width?: number | undefined
  /** Text is right-aligned in columns with a `width`. */
  readonly show: (feat: Feat) => ReactNode
}

export interface SeasonTableProps<Feat> {
  readonly currentSeason: string
  /**
   * Season to feat. The keys are the text in the year column and decide the order of the rows.
   */
  readonly feats: Readonly<Record<string, Feat>>
}

interface Props<Feat> extends SeasonTableProps<Feat> {
  readonly columns: readonly SeasonColumn<Feat>[]
}

/** Newest first. Always includes the current season, even if it has no entry yet. */
const seasonsOf = ({ currentSeason, feats }: SeasonTableProps<unknown>) => {
  // The keys are compared as text, which is right for years of four digits: 2021, 2023 and 2022
  // become 2023, 2022, 2021. `Object.keys` makes a new array, so sorting in place leaves `feats`
  // as it was.
  const seasons = Object.keys(feats).sort().reverse()
  // The current season is put in front without comparing it, so it has to be newer than the
  // others. Without any feats, the table has this one row.
  return seasons.includes(currentSeason) ? seasons : [currentSeason, ...seasons]
}

/** A table with one row for each season. */
export const SeasonTable = <Feat,>({ columns, ...props }: Props<Feat>) => {
  useLanguage()
  return (
    <View role="table" style={styles.table}>
      <View role="row" style={styles.row}>
        <Header title="global.year" width={YEAR_WIDTH} />
        {columns.map(({ title, width }) => (
          <Header isNumber={Boolean(width)} key={title} title={title} width={width} />
        ))}
      </View>
      {seasonsOf(props).map((season, index) => {
        // Undefined for a current season without an entry. Then `show` isn't called and each of
        // the row's cells gets a dash.
        const feat = props.feats[season]
        return (
          <Fragment key={season}>
            {index ? <TableSeparator /> : null}
            <View role="row" style={[styles.row, styles.season]}>
              <View role="rowheader" style={[styles.cell, { width: YEAR_WIDTH }]}>
                <Text>{season}</Text>
              </View>
              {columns.map(({ show, title, width }) => (
                <View key={title} role="cell" style={[styles.cell, widthOf(width)]}>
                  <Content isNumber={Boolean(width)}>{feat && show(feat)}</Content>
                </View>
              ))}
            </View>
          </Fragment>
        )
      })}
    </View>
  )
}

/**
 * Shared by the header and the rows, so that the years stand under their title.
 */
const YEAR_WIDTH = 44

/**
 * A width of 0 counts as no width, here and in the `Boolean(width)` that sets the alignment.
 */
const widthOf = (width: number | undefined) => (width ? { width } : styles.rest)

interface HeaderProps extends Pick<SeasonColumn<unknown>, 'title' | 'width'> {
  readonly isNumber?: boolean | undefined
}

/**
 * The year column passes a width but no `isNumber`, so its title stays on the left, above the
 * years.
 */
const Header = ({ isNumber, title, width }: HeaderProps) => (
  <View role="columnheader" style={[styles.cell, widthOf(width)]}>
    <Text numberOfLines={1} style={[styles.title, isNumber && styles.number]}>
      {i18nService.t(title)}
    </Text>
  </View>
)

/**
 * Elements, such as a team with its picture, are returned as they are. Strings and numbers need a
 * `Text`, because React Native can't draw them directly in a `View`. With `??`, a score of 0 is
 * shown as 0, and null or undefined becomes a dash.
 */
const Content = ({ children, isNumber }: { readonly children: ReactNode; isNumber: boolean }) =>
  children && typeof children === 'object' ? (
    children
  ) : (
    <Text numberOfLines={1} style={isNumber && styles.number}>
      {children ?? '-'}
    </Text>
  )

const styles = StyleSheet.create({
  table: { paddingHorizontal: 8 },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: 40 },
  season: { minHeight: 48, paddingVertical: 4 },
  cell: { paddingHorizontal: 4 },
  rest: { flex: 1 },
  title: { ...LETTERING.strongCaption, color: COLORS.SCORPION },
  number: { textAlign: 'right' },
})
