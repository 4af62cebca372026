/**
 * Answers no without asking the device, even if a mouse is connected.
 */
export const hasMouse = (): boolean => false
