/*
 * Renders a setting as a list row with a toggle, a title and an optional description. It holds no
 * state: the caller supplies the value and handles the change, so the toggle gets whatever value
 * the caller passes next.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { ListItem } from '@/components/list/ListItem'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'

interface Props
  extends Required<
    Pick<ComponentProps<typeof ToggleWithWords>, 'accessibilityLabel' | 'onValueChange' | 'value'>
  > {
  readonly description?: string
  readonly title: string
}

/**
 * The title and the description are taken out here, so that the toggle gets just its own three
 * props.
 */
export const SettingSwitch = ({ description, title, ...toggle }: Props) => (
  <ListItem divider paddingVertical={8}>
    <ToggleWithWords {...toggle}>
      <ListItemTitle>{title}</ListItemTitle>
      {description ? (
        <Text sentences style={styles.description}>
          {description}
        </Text>
      ) : null}
    </ToggleWithWords>
  </ListItem>
)

const styles = StyleSheet.create({
  description: { ...LETTERING.text, color: COLORS.SCORPION, paddingRight: 16 },
})
