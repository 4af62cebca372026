import { QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER } from '@/components/theme/tokens/pictures'
import { setting } from '@/config/environment/hosts'

export const DEFAULT_POSTER_IMG_SRC = setting(
  'DEFAULT_POSTER_IMG_SRC',
  QOR_HORIZONTAL_BACKGROUND_PLACEHOLDER,
)
