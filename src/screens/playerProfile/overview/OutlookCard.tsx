import { View } from 'react-native'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { newsStyles } from './newsStyles'
import { Paragraph } from './Paragraph'
import { ProvidedBy } from './ProvidedBy'

/** What the season may bring the player, if anybody has written of it. */
export const OutlookCard = ({ outlook }: { readonly outlook: string | undefined }) =>
  outlook ? (
    <Card>
      <View style={newsStyles.texts}>
        <Text accessibilityRole="header" style={newsStyles.title}>
          PRE-SEASON OUTLOOK
        </Text>
        <Paragraph>{outlook}</Paragraph>
        <ProvidedBy />
      </View>
    </Card>
  ) : null
