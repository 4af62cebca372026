/*
 * Shows one lineup mode as a radio button with a title, a subtitle and a description. The row
 * holds no state: it reports a press, and looks chosen only when its parent passes `checked`.
 */
import { Pressable, StyleSheet } from 'react-native'
import { pressArea } from '@/components/button/pressArea'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemRight } from '@/components/list/ListItemRight'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { RadioButton } from '@/components/radioButton/RadioButton'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import { READABLE } from '@/components/theme/readable'
import { i18nService } from '@/i18n/i18nService'
import type { LineupMode } from './lineupModes'

interface Props {
  readonly checked: boolean
  /**
   * Called even if the mode is already chosen. Whether that has an effect is up to the caller.
   */
  readonly onPress: () => void
  /**
   * The start of the translation keys. `title`, `subtitle` and `description` have to exist below
   * it.
   */
  readonly texts: LineupMode['texts']
}

/** A radio button for one of the lineup assistant's modes. */
export const ModeRow = ({ checked, onPress, texts }: Props) => {
  // Also the radio button's accessibility label, by which the tests find and press it.
  const title = i18nService.t(`${texts}.title`)
  // The row and the radio button share one handler, so a press on the text counts as much as one
  // on the button.
  return (
    <Pressable {...pressArea} onPress={onPress}>
      <ListItem divider paddingVertical={16}>
        <ListItemLeft width={40}>
          <RadioButton accessibilityLabel={title} checked={checked} onValueChange={onPress} />
        </ListItemLeft>
        <ListItemRight flex>
          <ListItemTitle>
            {`${title} `}
            <Text style={styles.subtitle}>{i18nService.t(`${texts}.subtitle`).toUpperCase()}</Text>
          </ListItemTitle>
          <ListItemSubtitle>{i18nService.t(`${texts}.description`)}</ListItemSubtitle>
        </ListItemRight>
      </ListItem>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  subtitle: {
    color: READABLE.CERULEAN,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD,
    fontSize: 10,
    lineHeight: 24,
  },
})
