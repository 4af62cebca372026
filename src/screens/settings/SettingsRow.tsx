import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ListItem } from '@/components/list/ListItem'
import { ListItemIcon } from '@/components/list/ListItemIcon'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'

interface Props {
  readonly title: string
  /** What is set at present. */
  readonly value?: string | undefined
  readonly onPress: () => void
}

/** A row that leads on: to another screen, or to a choice. */
export const SettingsRow = ({ onPress, title, value }: Props) => (
  <ListItem onPress={onPress}>
    <ListItemLeft flex>
      <ListItemTitle>{title}</ListItemTitle>
    </ListItemLeft>
    <ListItemRight horizontal>
      {value ? <ListItemTitle>{value}</ListItemTitle> : null}
      <ListItemIcon name={ICON_TYPES.CHEVRON_RIGHT} />
    </ListItemRight>
  </ListItem>
)
