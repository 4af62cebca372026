import { useContext, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { FAINT } from '@/components/table/tableStyles'
import { COLORS } from '@/components/theme/colors'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { DraftTabFrame } from '../frame/DraftTabFrame'
import { useDraftPageView } from '../frame/draftPageView'
import { draftView } from '../frame/draftView'
import { DraftLogTable } from './DraftLogTable'
import { NominationTable } from './NominationTable'
import { OffersTable } from './OffersTable'
import { createSalaryCapView } from './salaryCapView'

const connector = connect(draftView(createSalaryCapView), {})

type Props = ConnectedProps<typeof connector> & FocusProps

const TABS = [
  { id: 'nomination', label: 'Nomination' },
  { id: 'offers', label: 'Offers' },
  { id: 'draftlog', label: 'Draft log' },
] as const

type TabId = (typeof TABS)[number]['id']

/** The nomination order, the teams' offers and the log of sold players. */
export const BaseDraftSalaryCapScreen = (props: Props) => {
  const { isFocused, userTeamId } = props
  const { formFactor, isTablet } = useContext(LayoutContext)
  const [activeTab, setActiveTab] = useState<TabId>('offers')
  const pageView = useMemo(
    () => ({ ...props.pageView, pageDetail: `auction:${activeTab}` }),
    [activeTab, props.pageView],
  )
  useDraftPageView(isFocused, pageView)

  const tables = {
    nomination: (
      <NominationTable
        data={props.nominations}
        nominatorId={props.nominatorId}
        userTeamId={userTeamId}
      />
    ),
    offers: <OffersTable data={props.offers} userTeamId={userTeamId} />,
    draftlog: <DraftLogTable analytics={pageView} compact data={props.log} />,
  }
  // Only a wide tablet has room for three tables side by side.
  if (isTablet && formFactor.wideWidth) {
    return (
      <DraftTabFrame toolbar="draft auction screen">
        <View style={styles.tables}>
          <View style={styles.table}>{tables.nomination}</View>
          <View style={[styles.table, styles.middle]}>{tables.offers}</View>
          <View style={styles.table}>{tables.draftlog}</View>
        </View>
      </DraftTabFrame>
    )
  }
  return (
    <DraftTabFrame toolbar="draft auction screen">
      <View style={styles.tabs}>
        {TABS.map(({ id, label }) => (
          <View key={id} style={styles.tab}>
            <Button
              accessibilityLabel={label}
              filter
              onPress={() => setActiveTab(id)}
              reverse={id === activeTab}
              uppercase
            >
              {label}
            </Button>
          </View>
        ))}
      </View>
      <View style={styles.table}>{tables[activeTab]}</View>
    </DraftTabFrame>
  )
}

export const DraftSalaryCapScreen = withNavigationFocus(connector(BaseDraftSalaryCapScreen))

const styles = StyleSheet.create({
  tabs: { backgroundColor: COLORS.WHITE, flexDirection: 'row', gap: 4, padding: 8 },
  tab: { flex: 1 },
  tables: { flex: 1, flexDirection: 'row' },
  table: { backgroundColor: COLORS.WHITE, flex: 1 },
  middle: { borderColor: FAINT, borderLeftWidth: 1, borderRightWidth: 1 },
})
