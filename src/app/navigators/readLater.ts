import type { ComponentType } from 'react'
import { onDemand } from '@/components/onDemand/onDemand'

type LaterScreens = typeof import('./laterScreens')

/** A screen that isn't read before the first view has been drawn. */
export const readLater = <Props extends object>(
  pick: (screens: LaterScreens) => ComponentType<Props>,
) => onDemand(() => import('./laterScreens').then(pick))
