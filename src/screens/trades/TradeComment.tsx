/*
 * Shows the comment that came with an offer, beside the picture of its author and a line with both
 * names, in the form "Owls (Sam)". An empty image URL counts as missing and is replaced by the
 * default picture.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { CardItem } from '@/components/card/CardItem'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import { isolateName } from '@/util/isolateName'
import type { ProposedTradeView } from './tradesView'

/**
 * An offer can lack a comment, so the empty case is taken out of the type here. `ProposedTrade`
 * checks for a comment first and then spreads it as these props.
 */
type Props = NonNullable<ProposedTradeView['comment']>

/** The comment of the manager who proposed the trade. */
export const TradeComment = ({ managerImageUrl, managerName, teamName, text }: Props) => (
  <CardItem padding={0}>
    <SectionHeader paddingHorizontal={16}>
      <SectionHeaderSubhead>COMMENT</SectionHeaderSubhead>
    </SectionHeader>
    <View style={styles.comment}>
      <Avatar size={32} source={managerImageUrl || defaultAvatarImageUrl} />
      <View style={styles.texts}>
        <Text style={styles.name}>{`${isolateName(teamName)} (${isolateName(managerName)})`}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  </CardItem>
)

/**
 * `flex: 1` gives the texts the width that is left beside the avatar, so a long comment wraps
 * within the row.
 */
const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  texts: { flex: 1 },
  name: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  text: { ...LETTERING.text, color: COLORS.MINE_SHAFT },
})
