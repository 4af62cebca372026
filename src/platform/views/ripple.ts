/** Whether the device itself shows what is pressed, as `android_ripple` asks. */
export const hasRipple = true
