/** The web page itself shows the launch picture, behind the app. */
export const keepLaunchScreen = (): void => undefined

export const hideLaunchScreen = async (): Promise<void> => undefined

export const isPictureKept = true
