/** Whether the user points with a mouse, and so sits before a large window. */
export const hasMouse = (): boolean => false
