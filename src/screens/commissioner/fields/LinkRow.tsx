/*
 * Shows a title, an optional subtitle and an arrow in a pressable row. The caller decides in
 * `onPress` where it leads.
 */
import { StyleSheet, View } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ListItem } from '@/components/list/ListItem'
import { ListItemIcon } from '@/components/list/ListItemIcon'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'

interface Props {
  /**
   * Fades the row, marks it as disabled for screen readers and also withholds `onPress`, since
   * neither the style nor the mark would stop a press.
   */
  readonly disabled?: boolean
  readonly onPress: () => void
  readonly subtitle?: string
  readonly title: string
}

/** A row that opens another screen. */
export const LinkRow = ({ disabled = false, onPress, subtitle, title }: Props) => (
  <View aria-disabled={disabled} style={disabled && styles.disabled}>
    <ListItem divider onPress={disabled ? undefined : onPress}>
      <ListItemLeft flex>
        <ListItemTitle>{title}</ListItemTitle>
        {subtitle ? <ListItemSubtitle>{subtitle}</ListItemSubtitle> : null}
      </ListItemLeft>
      <ListItemIcon name={ICON_TYPES.CHEVRON_RIGHT} />
    </ListItem>
  </View>
)

const styles = StyleSheet.create({ disabled: { opacity: 0.4 } })
