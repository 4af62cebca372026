import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Toggle } from '@/components/toggle/Toggle'

interface Props
  extends Required<
    Pick<ComponentProps<typeof Toggle>, 'accessibilityLabel' | 'onValueChange' | 'value'>
  > {
  readonly description?: string
  readonly title: string
}

export const SettingSwitch = ({ description, title, ...toggle }: Props) => (
  <ListItem divider paddingVertical={8}>
    <ListItemLeft flex>
      <ListItemTitle>{title}</ListItemTitle>
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </ListItemLeft>
    <Toggle {...toggle} />
  </ListItem>
)

const styles = StyleSheet.create({
  description: { ...LETTERING.text, color: COLORS.SCORPION, paddingRight: 16 },
})
