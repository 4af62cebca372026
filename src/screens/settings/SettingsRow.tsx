/*
 * Draws a pressable row with a title on the left and, on the right, an optional value followed by
 * a chevron. While the row is busy, a spinner replaces the chevron and presses have no effect, so
 * a slow target isn't requested a second time.
 */
import { ActivityIndicator } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ListItem } from '@/components/list/ListItem'
import { ListItemIcon } from '@/components/list/ListItemIcon'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { COLORS } from '@/components/theme/colors'

interface Props {
  readonly title: string
  /** The current setting. */
  readonly value?: string | undefined
  /** True while the target of the row is loading. */
  readonly isBusy?: boolean
  readonly onPress: () => void
}

/** A row that opens another screen or a choice. */
export const SettingsRow = ({ isBusy = false, onPress, title, value }: Props) => (
  <ListItem divider onPress={isBusy ? doNothing : onPress}>
    <ListItemLeft flex>
      <ListItemTitle>{title}</ListItemTitle>
    </ListItemLeft>
    <ListItemRight horizontal>
      {value ? <ListItemTitle>{value}</ListItemTitle> : null}
      {isBusy ? (
        <ActivityIndicator accessibilityLabel="Loading" color={COLORS.CERULEAN} />
      ) : (
        <ListItemIcon name={ICON_TYPES.CHEVRON_RIGHT} />
      )}
    </ListItemRight>
  </ListItem>
)

/**
 * Stands in for `onPress` while the row is busy, so `ListItem` gets a handler in both states. It
 * may be declared below its use because it is read during render, after the module has loaded.
 */
const doNothing = () => undefined
