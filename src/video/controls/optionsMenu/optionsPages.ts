import { OptionsMenuEnum, type OptionsPage } from '../../framework/playerState'
import type { CaptionStyles } from '../captions/captionStyles'
import { captionSetting, captions, captionsStyling } from './captionPages'

/** A choice on a page of the menu, or a link to another page. */
export interface Option {
  readonly label: string
  readonly isSelected?: boolean
  /** Opens another page. */
  readonly leadsOn?: boolean
  readonly testID: string
  readonly title: string
  /** For a link: the current choice on the page that it opens. */
  readonly value?: string | undefined
  readonly onPress: () => void
}

/** A page other than the main one. */
export interface Page {
  readonly back: OptionsPage
  readonly headerTestID?: string
  readonly listTestID?: string
  readonly options: readonly Option[]
  readonly testID: string
  readonly title: string
}

/** The player's current settings, and callbacks for changes. */
export interface OptionsInput {
  /** Missing until the user has changed a style. */
  readonly closedCaptionStyles?: CaptionStyles | undefined
  readonly closedCaptionsExist?: boolean | undefined
  /** Selects the engine whose caption settings are shown. */
  readonly enableTheoPlayer?: boolean | undefined
  readonly isClosedCaptionsOn: boolean
  /** The player is in a browser of a computer, where captions can be styled. */
  readonly isDesktop?: boolean | undefined
  readonly isLive?: boolean | undefined
  readonly isSmallContainer?: boolean | undefined
  readonly playbackRate: number
  readonly onClosedCaptionStylesChange: (styles: CaptionStyles) => void
  readonly onSelectPlaybackRate: (rate: number) => void
  readonly onSetCurrentMenu: (page: OptionsPage) => void
  readonly onToggleClosedCaptions: () => void
}

interface PlaybackRate {
  readonly hideInSmallContainer?: boolean
  readonly name: string
  readonly rate: number
}

export const PLAYBACK_RATES: readonly PlaybackRate[] = [
  { name: '0.5x', rate: 0.5 },
  { name: '0.75x', rate: 0.75 },
  { name: 'Normal', rate: 1 },
  { name: '1.25x', rate: 1.25 },
  { name: '1.5x', rate: 1.5 },
  { hideInSmallContainer: true, name: '1.75x', rate: 1.75 },
  { name: '2x', rate: 2 },
]

const speed = (input: OptionsInput): Page => ({
  back: OptionsMenuEnum.MAIN,
  listTestID: 'options-menu-speeds-list',
  options: PLAYBACK_RATES.filter(
    ({ hideInSmallContainer }) => !(input.isSmallContainer && hideInSmallContainer),
  ).map(({ name, rate }) => ({
    isSelected: input.playbackRate === rate,
    label: `Set speed to ${name}`,
    onPress: () => input.onSelectPlaybackRate(rate),
    testID: `options-menu-speed-menu-item-${rate}`,
    title: name,
  })),
  testID: 'options-menu-speed-menu',
  title: 'Speed',
})

const PAGES: Readonly<Record<string, (input: OptionsInput) => Page>> = {
  [OptionsMenuEnum.CAPTIONS]: captions,
  [OptionsMenuEnum.CAPTIONS_STYLING]: captionsStyling,
  [OptionsMenuEnum.SPEED]: speed,
}

/** The page with this name; `undefined` for the main page. */
export const findPage = (name: OptionsPage, input: OptionsInput): Page | undefined =>
  PAGES[name]?.(input) ?? captionSetting(input, name)

/** The links on the main page. */
export const getMainOptions = (input: OptionsInput): Option[] =>
  [
    { isOffered: !input.isLive, page: OptionsMenuEnum.SPEED, title: 'Speed' },
    { isOffered: input.closedCaptionsExist, page: OptionsMenuEnum.CAPTIONS, title: 'Captions' },
  ]
    .filter(({ isOffered }) => isOffered)
    .map(({ page, title }) => ({
      label: `Open ${title} controls menu`,
      onPress: () => input.onSetCurrentMenu(page),
      testID: `main-menu-${page}-tile`,
      title,
    }))
