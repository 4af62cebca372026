import { picture, setting } from '@/config/environment/hosts'

/** The league's logo, for missing horizontal pictures. */
export const QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER = picture(
  'QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER',
  'logos/generic-horizontal.png',
)

export const DEFAULT_POSTER_IMG_SRC = setting(
  'DEFAULT_POSTER_IMG_SRC',
  QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER,
)
