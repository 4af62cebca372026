/*
 * Builds the menu's caption pages as plain data: on or off, the list of style settings, and the
 * choices for one setting. They form a chain, each with `back` naming the page before it. Labels,
 * options and default styles come from the vocabulary of the chosen engine, so the pages adapt to
 * its table without changes here.
 */
import { OptionsMenuEnum } from '../../framework/playerState'
import { vocabularyOf } from '../captions/captionLook'
import type { OptionsInput, Page } from './optionsPages'

export const captions = (input: OptionsInput): Page => {
  const { isClosedCaptionsOn, onSetCurrentMenu, onToggleClosedCaptions } = input
  const canStyle = input.isDesktop && !input.isSmallContainer
  // "Off" comes first. Each choice compares itself with the current state, so exactly one of the
  // two is selected.
  const choices = [false, true].map((isOn) => {
    const title = isOn ? 'On' : 'Off'
    const name = title.toLowerCase()
    return {
      isSelected: isClosedCaptionsOn === isOn,
      label: `Turn captions ${name}`,
      onPress: () => {
        // The player offers just a toggle, so pressing the selected choice must do nothing, or it
        // would switch to the other one.
        if (isClosedCaptionsOn !== isOn) onToggleClosedCaptions()
      },
      testID: `options-menu-captions-${name}-tile`,
      title,
    }
  })
  // Added to the choices only if `canStyle` holds.
  const styling = {
    label: 'Choose captions style',
    leadsOn: true,
    onPress: () => onSetCurrentMenu(OptionsMenuEnum.CAPTIONS_STYLING),
    testID: 'options-menu-captions-styling',
    title: 'Captions Styling',
  }
  return {
    back: OptionsMenuEnum.MAIN,
    options: canStyle ? [...choices, styling] : choices,
    testID: 'options-menu-cc-menu',
    title: 'Captions',
  }
}

/** The page with all caption settings and their current values. */
export const captionsStyling = (input: OptionsInput): Page => {
  // Defaults and table must come from the same engine, because values are compared exactly. A
  // style that matches none of the options shows no value.
  const { defaults, table } = vocabularyOf(input.enableTheoPlayer)
  const { closedCaptionStyles = defaults, onSetCurrentMenu } = input
  return {
    back: OptionsMenuEnum.CAPTIONS,
    listTestID: 'options-menu-cc-styling-settings-list',
    options: Object.entries(table).map(([key, { label, options }]) => ({
      label: `Choose ${label}`,
      leadsOn: true,
      // The setting's key doubles as the page name. `findPage` has no page listed under it and so
      // falls through to `captionSetting`.
      onPress: () => onSetCurrentMenu(key),
      testID: `options-menu-cc-styling-item-${key}`,
      title: label,
      value: options.find(({ value }) => value === closedCaptionStyles[key])?.name,
    })),
    testID: 'options-menu-cc-styling-menu',
    title: 'CC Styling',
  }
}

/** The page with one setting's options; `undefined` if `key` isn't a caption setting. */
export const captionSetting = (input: OptionsInput, key: string): Page | undefined => {
  const { defaults, table } = vocabularyOf(input.enableTheoPlayer)
  const { closedCaptionStyles = defaults, onClosedCaptionStylesChange } = input
  // Also looked up for the main page, whose name is no setting; the missing entry then makes the
  // result `undefined`.
  const setting = table[key]
  return (
    setting && {
      back: OptionsMenuEnum.CAPTIONS_STYLING,
      headerTestID: 'options-menu-cc-styling-setting-menu-header',
      options: setting.options.map(({ name, value }) => ({
        isSelected: closedCaptionStyles[key] === value,
        label: `Choose ${setting.label} ${name}`,
        // Passes on a complete set of styles, not just the change. With `fontSize` at "50%",
        // choosing red reports that size together with the new `fontColor`. On the first change
        // the defaults go along too.
        onPress: () => onClosedCaptionStylesChange({ ...closedCaptionStyles, [key]: value }),
        testID: `options-menu-cc-styling-setting-item-${value}`,
        title: name,
      })),
      testID: `options-menu-cc-${key}-styling-menu`,
      title: setting.label,
    }
  )
}
