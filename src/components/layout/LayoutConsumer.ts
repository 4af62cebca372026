import { LayoutContext } from './LayoutProvider'

/** For components that can't use hooks. */
export const LayoutConsumer = LayoutContext.Consumer
