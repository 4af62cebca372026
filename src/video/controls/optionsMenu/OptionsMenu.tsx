/*
 * Draws the options menu as a layer over its parent. `menu` names the current page, which the
 * parent keeps: a press reports the next name through `onSetCurrentMenu`, and the new prop then
 * brings the new page. `findPage` turns the name into content, and getting no page means the main
 * one.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import type { OptionsPage } from '../../framework/playerState'
import { ControlButton } from '../buttons/ControlButton'
import { MenuTitle } from './MenuTitle'
import { OptionTile } from './OptionTile'
import { findPage, getMainOptions, type OptionsInput } from './optionsPages'

interface Props extends OptionsInput {
  readonly isOptionsMenuOpen: boolean
  /**
   * One of the named pages or the key of a caption setting, such as `fontColor`.
   */
  readonly menu: OptionsPage
  readonly onPressCloseButton: () => void
}

/** The menu over the player: speed, captions and caption styles. */
export const OptionsMenu = (props: Props) => {
  const { isOptionsMenuOpen, isSmallContainer, menu, onPressCloseButton, onSetCurrentMenu } = props
  // Closing hides the menu but doesn't reset `menu`; that is left to the parent.
  if (!isOptionsMenuOpen) return null
  // Built anew at each render from the current props, so check marks and values follow the
  // settings.
  const page = findPage(menu, props)
  // The header holds either the way back, with the page's title, or the links of the main page.
  // The main page has no list below it, which is why its test IDs are fallbacks. Titles serve as
  // keys, so they must be unique within a page.
  return (
    <View style={[styles.menu, isSmallContainer && styles.smallMenu]} testID="options-menu">
      <View style={styles.header} testID={page?.testID ?? 'options-menu-main-menu'}>
        <View testID={page?.headerTestID}>
          {page ? (
            <MenuTitle
              isBack
              isSmallContainer={isSmallContainer}
              label="Return to previous options menu"
              onPress={() => onSetCurrentMenu(page.back)}
              testID="options-menu-header-back-button"
              title={page.title}
            />
          ) : (
            getMainOptions(props).map((option) => (
              <MenuTitle key={option.title} {...option} isSmallContainer={isSmallContainer} />
            ))
          )}
        </View>
        <ControlButton
          glyph={ICON_TYPES.CLOSE}
          iconSize={isSmallContainer ? 16 : 22}
          label="Close"
          onPress={onPressCloseButton}
          style={styles.close}
          testID={page ? 'options-menu-header-close-button' : 'main-menu-close-button'}
        />
      </View>
      {page ? (
        // The `key` makes each page start at the top.
        <ScrollView key={menu} testID={page.listTestID}>
          {page.options.map((option) => (
            <OptionTile key={option.title} {...option} isSmallContainer={isSmallContainer} />
          ))}
        </ScrollView>
      ) : null}
    </View>
  )
}

/**
 * `smallMenu` is applied after `menu` and overrides its paddings of 44 and 24 with 16.
 */
const styles = StyleSheet.create({
  close: { paddingVertical: 9 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  menu: {
    ...StyleSheet.absoluteFill,
    backgroundColor: THEME_COLORS.BLACK_MENU_BACKGROUND,
    paddingHorizontal: 44,
    paddingVertical: 24,
  },
  smallMenu: { paddingHorizontal: 16, paddingVertical: 16 },
})
