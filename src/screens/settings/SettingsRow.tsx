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
  /** What is set at present. */
  readonly value?: string | undefined
  /** While it is finding out where it leads. */
  readonly isBusy?: boolean
  readonly onPress: () => void
}

/** A row that leads on: to another screen, or to a choice. */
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

const doNothing = () => undefined
