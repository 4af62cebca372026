import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ListItem } from '@/components/list/ListItem'
import { ListItemIcon } from '@/components/list/ListItemIcon'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { NavigationService } from '@/navigation/NavigationService'

interface Props {
  readonly title: string
  /** The route that a press opens. */
  readonly opens: string
}

/** A row that leads to another screen of the settings. */
export const SettingsRow = ({ opens, title }: Props) => (
  <ListItem onPress={() => NavigationService.navigate(opens)}>
    <ListItemLeft flex>
      <ListItemTitle>{title}</ListItemTitle>
    </ListItemLeft>
    <ListItemRight>
      <ListItemIcon name={ICON_TYPES.CHEVRON_RIGHT} />
    </ListItemRight>
  </ListItem>
)
