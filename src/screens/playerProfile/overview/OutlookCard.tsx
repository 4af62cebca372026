import { View } from 'react-native'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { newsStyles } from './newsStyles'
import { Paragraph } from './Paragraph'
import { ProvidedBy } from './ProvidedBy'

/** A preview of the player's season, if there is one. */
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
