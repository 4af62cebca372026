/** Not needed on Android, which draws its own dialogs. */
export const DialogHost = () => null
