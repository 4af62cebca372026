// A browser doesn't say whether a screen reader is on. Live regions speak to it instead.
export const onScreenReaderChange = (_listener: (isEnabled: boolean) => void) => () => undefined
