import { cdnStaticDomain, setting } from '@/config/environment/hosts'

/** The league's logo, for missing horizontal pictures. */
export const QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER = setting(
  'QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER',
  `${cdnStaticDomain}/content/static/img/vuzazad/app/2.0/logos/generic-horizontal.png`,
)

export const DEFAULT_POSTER_IMG_SRC = setting(
  'DEFAULT_POSTER_IMG_SRC',
  QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER,
)
