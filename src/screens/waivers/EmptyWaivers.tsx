/*
 * Draws an icon, a title and a text from the caller for a tab with nothing to list; without
 * `children` the wrapper for buttons is left out as well, so its padding adds no empty space.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { emptyListStyles } from '@/components/table/EmptyList'
import { Text } from '@/components/text/Text'

interface Props {
  readonly icon: { readonly color: string; readonly name: string; readonly size: number }
  readonly text: string
  readonly title: string
}

/** Shown in a tab without claims. `children` are buttons below the text. */
export const EmptyWaivers = ({ children, icon, text, title }: PropsWithChildren<Props>) => (
  <View style={emptyListStyles.container}>
    <Icon {...icon} />
    <View style={emptyListStyles.text}>
      <Text style={emptyListStyles.header}>{title}</Text>
      <Text style={emptyListStyles.body}>{text}</Text>
    </View>
    {children ? <View style={styles.action}>{children}</View> : null}
  </View>
)

const styles = StyleSheet.create({ action: { paddingTop: 24, width: 296 } })
