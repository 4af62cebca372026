/**
 * Names another icon than `ic_share_android`, which the app shows on Android.
 */
export const shareSign = 'ic_share_ios'
