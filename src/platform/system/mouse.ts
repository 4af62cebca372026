/** Whether the user has a mouse, and so probably a large window. */
export const hasMouse = (): boolean => false
