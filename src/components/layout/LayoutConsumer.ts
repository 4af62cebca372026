import { LayoutContext } from './LayoutProvider'

/** Hands the current layout to a function child, for components that can't use a hook. */
export const LayoutConsumer = LayoutContext.Consumer
