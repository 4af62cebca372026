import { View } from 'react-native'
import { Card } from '@/components/card/Card'
import { localDate } from '@/i18n/localDate'
import { newsStyles } from './newsStyles'
import { Paragraph } from './Paragraph'
import { ProvidedBy } from './ProvidedBy'
import type { NewsReport } from './playerNews'

/** A report about the player, with its analysis. */
export const NewsCard = ({ analysis, body, publishedTimestamp }: NewsReport) => (
  <Card>
    <View style={newsStyles.texts}>
      <Paragraph strong>{localDate(publishedTimestamp, "EEEE, MMM. d 'at' h:mm a")}</Paragraph>
      <Paragraph>{body}</Paragraph>
      <Paragraph strong>{analysis && 'Analysis'}</Paragraph>
      <Paragraph>{analysis}</Paragraph>
      <ProvidedBy />
    </View>
  </Card>
)
