import { Text } from '@/components/text/Text'
import { newsStyles } from './newsStyles'

interface Props {
  readonly children: string
  readonly strong?: boolean
}

/** A text of a card. An empty one takes no space. */
export const Paragraph = ({ children, strong }: Props) =>
  children ? (
    <Text sentences style={strong ? newsStyles.title : newsStyles.text}>
      {children}
    </Text>
  ) : null
