import { LayoutContext } from '@/components/layout/LayoutProvider'

/** For components that can't use hooks. */
export const LayoutConsumer = LayoutContext.Consumer
