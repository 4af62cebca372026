/*
 * Draws the emblem in a dark header cell and, if the dashboard feature is on, makes that cell a
 * button. A press navigates to the dashboard and passes `analytics` along as `fromAnalytics`, so
 * that the target knows the page it was opened from.
 */
import { StyleSheet } from 'react-native'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_VELORA_DASHBOARD } from '@/config/features/features'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { TableCell } from '../table/TableCell'
import { COLORS } from '../theme/colors'
import { VeloraLogoPavix } from './VeloraLogoPavix'

interface Props {
  /** The page with the table. */
  readonly analytics?: Partial<ViewTrackingData> | undefined
  readonly height?: number | undefined
  readonly width?: number | undefined
}

/** The header of the adaptive rank's column, which opens the premium tools. */
export const VeloraHeaderCell = ({ analytics, height, width }: Props) => {
  // Shared by both results, so the column keeps its size and look whether or not the header can be
  // pressed.
  const cell = (
    <TableCell height={height} style={veloraHeaderCellStyles.cell} width={width}>
      <VeloraLogoPavix />
    </TableCell>
  )
  // Asked on each render. With the feature off, the bare cell is returned, so screen readers find
  // no button that leads nowhere.
  if (!FeatureService.shared.isKeyEnabled(FEATURE_VELORA_DASHBOARD)) return cell
  return (
    <TouchableDebounce
      accessibilityLabel="Velora"
      onPress={() =>
        NavigationService.navigate(NAVIGATORS.VELORA_DASHBOARD, {
          screen: SCREENS.VELORA_DASHBOARD.KEY,
          params: { fromAnalytics: analytics },
        })
      }
    >
      {cell}
    </TouchableDebounce>
  )
}

export const veloraHeaderCellStyles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    backgroundColor: COLORS.MIDNIGHT,
    borderBottomColor: COLORS.SPRING_GREEN,
    borderBottomWidth: 3,
    justifyContent: 'center',
  },
})
