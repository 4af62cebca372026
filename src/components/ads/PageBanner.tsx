import type { ComponentProps } from 'react'
import { isTablet } from '@/platform/system/device'
import { Bling } from './Bling'

type Props = Pick<
  ComponentProps<typeof Bling>,
  'adUnitId' | 'customTargeting' | 'refreshKey' | 'viewportTracking'
>

/** A banner in the right size for phones and tablets. */
export const PageBanner = (place: Props) =>
  isTablet() ? <Bling {...place} leaderboard /> : <Bling {...place} banner />
