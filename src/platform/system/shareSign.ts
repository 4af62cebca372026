/** The icon for sharing that users know from their other apps. */
export const shareSign = 'ic_share_android'
