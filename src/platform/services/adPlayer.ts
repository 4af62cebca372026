/** Plays an ad before a video, until it has ended. Our builds have no player for ads: none shows. */
export const playAd = async (_adTagUrl: string): Promise<void> => undefined
