/** Whether the device supports `android_ripple`. */
export const hasRipple = true
