/*
 * Lays out the matchups of a playoff week, grouped by bracket. The view made in the connector
 * turns the store and the requested week into sections, and `Bracket` draws a heading and the
 * scoreboard cards for one of them. The width of the device and the number of sections decide
 * whether the brackets stand side by side or in one column.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { COLORS } from '@/components/theme/colors'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { isTablet } from '@/platform/system/device'
import { ScoreboardCard } from '@/screens/gameCenter/cards/ScoreboardCard'
import type { RootState } from '@/store/types'
import {
  type BracketSection,
  type BracketWeek,
  createBracketsView,
  getSectionTitle,
} from './playoffBracketsView'

/**
 * The caller says which week to show and whether it is still loading; the matchups themselves come
 * from the store.
 */
interface OwnProps extends BracketWeek {
  readonly isLoading?: boolean | undefined
}

const connector = connect(() => {
  // One view per mounted component, because the result depends on its own props as well; two weeks
  // on screen would otherwise share one view.
  const getView = createBracketsView()
  return (state: RootState, ownProps: OwnProps) => getView(state, ownProps)
})

type Props = ConnectedProps<typeof connector> & FocusProps & OwnProps

/** The matchups of one playoff week. */
export const BasePlayoffBrackets = ({ currentWeek, isKnown, isLoading, sections }: Props) => {
  // The spinner appears just while nothing is known yet. During a reload the matchups already at
  // hand stay visible.
  if (isLoading && !isKnown) return <ScreenLoading style={styles.loading} />
  // A lone section keeps the centred column even on a tablet, as half a row would leave the other
  // half blank.
  const isSideBySide = isTablet() && sections.length > 1
  return (
    <View style={[styles.brackets, isSideBySide && styles.sideBySide]}>
      {sections.map((section) => (
        <View key={section.bracketType} style={isSideBySide ? styles.half : styles.column}>
          <Bracket currentWeek={currentWeek} section={section} />
        </View>
      ))}
    </View>
  )
}

interface BracketProps extends Pick<Props, 'currentWeek'> {
  readonly section: BracketSection
}

/**
 * `matchupId` is taken out to serve as the key, and the rest of the entry goes to the card. The
 * fixed props follow the spread, so they win over fields of the same name: moving them above it
 * would let the data override them.
 */
const Bracket = ({ currentWeek, section: { bracketType, data } }: BracketProps) => (
  <>
    <View style={styles.title}>
      <SectionHeaderSubhead>{getSectionTitle(bracketType)}</SectionHeaderSubhead>
    </View>
    {data.map(({ matchupId, ...card }) => (
      <View key={matchupId} style={styles.card}>
        <ScoreboardCard
          {...card}
          currentWeek={currentWeek}
          customBackgroundColor={COLORS.WILD_SAND}
          progress={false}
          projected={false}
          shadow={false}
          showPlayoffSeed
        />
      </View>
    ))}
  </>
)

/**
 * The focus wrapper is outermost, so its props reach the connected component along with the
 * caller's.
 */
export const PlayoffBrackets = withNavigationFocus(connector(BasePlayoffBrackets))

/**
 * `half` needs the row direction of `sideBySide`; the two are switched by the same flag and must
 * stay paired.
 */
const styles = StyleSheet.create({
  loading: { backgroundColor: COLORS.WHITE, minHeight: 160 },
  brackets: { backgroundColor: COLORS.WHITE, paddingBottom: 8 },
  sideBySide: { flexDirection: 'row' },
  half: { width: '50%' },
  column: { alignSelf: 'center', maxWidth: NARROW_CONTAINER_MAX_WIDTH, width: '100%' },
  title: { paddingHorizontal: 16, paddingTop: 16 },
  card: { margin: 8 },
})
