/*
 * Lists the finished claims as cards, with an ad above them. They appear in the order of `report`,
 * as nothing is sorted here. If `report` is empty, a message takes the place of the cards while
 * the ad stays, because the list draws its header in both cases. Claim ids are the keys, so they
 * have to be unique within the report.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { FlatList } from '@/components/scroll/lists'
import { COLORS } from '@/components/theme/colors'
import { i18nService } from '@/i18n/i18nService'
import { CompletedWaiverCard } from './CompletedWaiverCard'
import { EmptyWaivers } from './EmptyWaivers'
import { WaiversAd } from './WaiversAd'
import type { WaiversView } from './waiversView'

interface Props
  extends Pick<WaiversView, 'hidePlayerRank' | 'report'>,
    Pick<ComponentProps<typeof FlatList>, 'refreshControl'> {}

/** The results of the team's claims, newest first. */
export const WaiverReport = ({ hidePlayerRank, refreshControl, report }: Props) => (
  <FlatList
    contentContainerStyle={styles.column}
    data={report}
    keyExtractor={({ claimId }) => claimId}
    ListEmptyComponent={
      <EmptyWaivers
        icon={{ color: COLORS.NOBEL, name: ICON_TYPES.VUZAZAD_INSIGHTS, size: 135 }}
        text={i18nService.t('waiversScreen.nothingToReportDescription')}
        title={i18nService.t('waiversScreen.nothingToReport')}
      />
    }
    ListHeaderComponent={<WaiversAd title="waivers-report" />}
    refreshControl={refreshControl}
    renderItem={({ item }) => <CompletedWaiverCard claim={item} hidePlayerRank={hidePlayerRank} />}
  />
)

/**
 * The same column as in `PendingWaivers`, so both tabs keep their content at the same width.
 */
const styles = StyleSheet.create({ column: { ...columnWidth, alignSelf: 'center' } })
