import type { ReactNode } from 'react'
import { View } from 'react-native'
import { type blingSlotStyles, slotBox } from '@/config/ads/blingSlotStyles'
import type { BannerProps } from './BannerView'
import { MaybeNavigationFocus } from './NavigationFocus'

type Box = ReturnType<typeof slotBox>

interface Props {
  readonly banner: BannerProps
  readonly children: (box: Box) => ReactNode
  readonly slots: typeof blingSlotStyles
}

/** What all banners share: their room, and that they show only on the screen in view. */
export const BannerFrame = ({ banner, children, slots }: Props) => {
  const {
    customTargeting = {},
    height,
    showPlaceholder,
    width,
    withNavigationFocus = true,
  } = banner
  const slot = slotBox(slots, customTargeting)
  const box = { ...slot, ...(height && { height }), ...(width && { width }) }
  const content = showPlaceholder ? <View style={slot} /> : children(box)
  if (!withNavigationFocus) return content
  // Without its room, the page would stand elsewhere when its reader comes back.
  return <MaybeNavigationFocus room={<View style={box} />}>{content}</MaybeNavigationFocus>
}
