/** Whether the user has a mouse. */
export const hasMouse = (): boolean => false
