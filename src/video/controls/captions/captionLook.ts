import { CAPTION_EDGES, type CaptionLook } from '@/platform/video/captionLook'
import {
  CAPTION_STYLES,
  CAPTIONS_STYLE_THEO,
  type CaptionStyles,
  DEFAULT_CAPTION_STYLES,
  DEFAULT_CAPTION_STYLES_THEO,
  type StyleTable,
} from './captionStyles'

/** An engine's own names for the settings, and their defaults. */
interface Vocabulary {
  readonly defaults: CaptionStyles
  readonly table: StyleTable
}

const USUAL: Vocabulary = { defaults: DEFAULT_CAPTION_STYLES, table: CAPTION_STYLES }
const THEO: Vocabulary = { defaults: DEFAULT_CAPTION_STYLES_THEO, table: CAPTIONS_STYLE_THEO }

export const vocabularyOf = (enableTheoPlayer: boolean | undefined): Vocabulary =>
  enableTheoPlayer ? THEO : USUAL

interface Setting {
  readonly theo: string
  readonly usual: string
  /**
   * The setting of the colour that this opacity belongs to. Without a colour, the opacity is 0%.
   */
  readonly ofColor?: string
}

/** Settings that both engines have, with their key in each. */
const SETTINGS = {
  color: { theo: 'fontColor', usual: 'textColor' },
  edge: { theo: 'edgeStyle', usual: 'textEdge' },
  font: { theo: 'fontFamily', usual: 'fontType' },
  ground: { theo: 'backgroundColor', usual: 'highlightColor' },
  groundOpacity: {
    ofColor: 'backgroundColor',
    theo: 'backgroundOpacity',
    usual: 'highlightAlpha',
  },
  opacity: { theo: 'textOpacity', usual: 'textAlpha' },
  size: { theo: 'fontSize', usual: 'fontSize' },
  window: { theo: 'windowColor', usual: 'bgColor' },
  windowOpacity: { ofColor: 'windowColor', theo: 'windowOpacity', usual: 'bgAlpha' },
} satisfies Readonly<Record<string, Setting>>

const isOfTheo = (styles: CaptionStyles) => 'fontFamily' in styles

/** The name of the chosen option, whichever engine the styles were saved for. */
const nameOf = (styles: CaptionStyles, { ofColor = '', theo, usual }: Setting): string => {
  if (styles[ofColor] === '') return '0%'
  const { defaults, table } = vocabularyOf(isOfTheo(styles))
  const key = isOfTheo(styles) ? theo : usual
  const { options = [] } = table[key] ?? {}
  const valued = (wanted: string | undefined) => options.find(({ value }) => value === wanted)
  return (valued(styles[key]) ?? valued(defaults[key]))?.name ?? ''
}

const plain = (name: string) => name.replace(' ', '').toLowerCase()

/** Converts saved styles for the engine that plays now. */
export const translateStyles = (
  styles: CaptionStyles,
  enableTheoPlayer: boolean | undefined,
): CaptionStyles => {
  if (isOfTheo(styles) === Boolean(enableTheoPlayer)) return styles
  const { defaults, table } = vocabularyOf(enableTheoPlayer)
  const chosen = Object.values(SETTINGS).flatMap((setting) => {
    const key = enableTheoPlayer ? setting.theo : setting.usual
    const name = nameOf(styles, setting)
    const { options = [] } = table[key] ?? {}
    const option =
      options.find((one) => plain(one.name) === plain(name)) ??
      // `TheoEngine` lacks the largest sizes of `AnvatoEngine` and uses its own largest.
      options.findLast((one) => Number.parseInt(one.name, 10) < Number.parseInt(name, 10))
    return option ? [[key, option.value]] : []
  })
  return {
    ...defaults,
    ...(!enableTheoPlayer && { capitalize: 'false' }),
    ...Object.fromEntries(chosen),
  }
}

const CHANNELS = Object.fromEntries(
  CAPTIONS_STYLE_THEO.fontColor.options.map(({ name, value }) => [name, value]),
)

const share = (percent: string) => Number.parseInt(percent, 10) / 100

/** How to draw captions, whichever engine the styles were saved for. */
export const getCaptionLook = (styles: CaptionStyles): CaptionLook => {
  const paint = (color: Setting, opacity: Setting) =>
    `rgba(${CHANNELS[nameOf(styles, color)] ?? CHANNELS.Black}, ${share(nameOf(styles, opacity))})`
  const edge = plain(nameOf(styles, SETTINGS.edge))
  const isBare = [SETTINGS.groundOpacity, SETTINGS.windowOpacity].every(
    (opacity) => nameOf(styles, opacity) === '0%',
  )
  return {
    color: paint(SETTINGS.color, SETTINGS.opacity),
    // Letters without a background need an edge to be readable in a bright picture.
    edge:
      isBare && edge === 'none' ? 'uniform' : (CAPTION_EDGES.find((one) => one === edge) ?? 'none'),
    font: nameOf(styles, SETTINGS.font),
    ground: paint(SETTINGS.ground, SETTINGS.groundOpacity),
    isCapital: styles.capitalize === 'true',
    scale: share(nameOf(styles, SETTINGS.size)),
    window: paint(SETTINGS.window, SETTINGS.windowOpacity),
  }
}
