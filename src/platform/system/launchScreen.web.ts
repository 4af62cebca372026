/** A page has no launch picture. */
export const keepLaunchScreen = (): void => undefined

export const hideLaunchScreen = async (): Promise<void> => undefined
