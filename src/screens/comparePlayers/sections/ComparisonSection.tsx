import type { PropsWithChildren, ReactNode } from 'react'
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { compareStyles as styles } from '../compareStyles'

interface Props {
  readonly title: string
  /** Over the panel's corner. */
  readonly toggle?: ReactNode
}

/** A panel of what is compared. */
export const ComparisonSection = ({ children, title, toggle }: PropsWithChildren<Props>) => (
  <View style={styles.comparisonContainer}>
    <GroupHeader title={title} />
    {children}
    {toggle}
  </View>
)

export const GroupHeader = ({ title }: Pick<Props, 'title'>) => (
  <Text accessibilityRole="header" style={styles.comparisonHeader}>
    {title}
  </Text>
)
