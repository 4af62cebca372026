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

/** Gives a banner its size, and removes it while its screen is out of view. */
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
  // The empty space stays, so that the page hasn't moved when the user returns.
  return <MaybeNavigationFocus room={<View style={box} />}>{content}</MaybeNavigationFocus>
}
