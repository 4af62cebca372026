/** Android draws its own dialogs. */
export const DialogHost = () => null
