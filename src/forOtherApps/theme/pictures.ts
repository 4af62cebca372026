import { IMAGE_COMPOSER_BASE_URL } from '@/components/image/composerUrls'
import { picture } from '@/config/environment/hosts'
import { QOR_CMS_MOBILE_APP_PREFIX } from '@/config/urls'

export const TIVORA_ICON_LIGHT_URL_SVG = picture('TIVORA_ICON_LIGHT_URL_SVG', 'vectors/tivora.svg')
export const TIVORA_ICON_LIGHT_URL_PNG = picture('TIVORA_ICON_LIGHT_URL_PNG', 'logos/tivora.png')
export const TIVORA_ICON_DARK_URL_SVG = picture(
  'TIVORA_ICON_DARK_URL_SVG',
  'vectors/tivora-dark.svg',
)
export const TIVORA_ICON_DARK_URL_PNG = picture('TIVORA_ICON_DARK_URL_PNG', 'logos/tivora-dark.png')

const placeholder = (shape: 'HORIZONTAL' | 'VERTICAL', scale = '') =>
  picture(
    `QOR_${shape}_BACKGROUND_PLACEHOLDER${scale && `_${scale}`}`,
    `logos/generic-${shape}${scale}.png`.toLowerCase(),
  )

/** The league's logo, for missing vertical pictures. */
export const QOR_VERTICAL_BACKGROUND_PLACEHOLDER = placeholder('VERTICAL')
export const QOR_VERTICAL_BACKGROUND_PLACEHOLDER_2X = placeholder('VERTICAL', '2X')
export const QOR_VERTICAL_BACKGROUND_PLACEHOLDER_3X = placeholder('VERTICAL', '3X')
export const QOR_DEFAULT_BACKGROUND_IMAGE = QOR_VERTICAL_BACKGROUND_PLACEHOLDER_3X

export { QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER } from '@/video/cards/defaultPoster'
export const QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER_2X = placeholder('HORIZONTAL', '2X')
export const QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER_3X = placeholder('HORIZONTAL', '3X')

export const KINETIQ_LOGO = picture('KINETIQ_LOGO', 'logos/kinetiq.png')
export const QOR_GRAYSCALE_PAVIX_LOGO = picture('QOR_GRAYSCALE_PAVIX_LOGO', 'vectors/qor-gray.svg')

export const QOR_PLUS_LOGO_LIGHT = picture('QOR_PLUS_LOGO_LIGHT', 'logos/qor-plus.png')
export const QOR_PLUS_LOGO_LIGHT_RAW = picture('QOR_PLUS_LOGO_LIGHT_RAW', 'vectors/qor-plus.svg')
export const QOR_PLUS_LOGO_DARK = picture('QOR_PLUS_LOGO_DARK', 'logos/qor-plus-dark.png')

const plusSymbol = picture('QOR_PLUS_SYMBOL_ONLY_LIGHT', 'logos/qor-plus-symbol.png')
export const QOR_PLUS_SYMBOL_ONLY_LIGHT = `${IMAGE_COMPOSER_BASE_URL}/image/fetch/q_auto,f_auto,x_0/${plusSymbol}`

export const QOR_PLUS_HERO_QOR_NETWORK = picture(
  'QOR_PLUS_HERO_QOR_NETWORK',
  'backgrounds/network.png',
)
export const QORN_BANNER = `${QOR_CMS_MOBILE_APP_PREFIX}/misc/qor-network.png`
export const QOR_ALMOST_THERE_BACKGROUND_BANNER = picture(
  'QOR_ALMOST_THERE_BACKGROUND_BANNER',
  'backgrounds/almost-there.png',
)
