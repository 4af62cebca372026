/** On Android, picture-in-picture shrinks the whole app, which then hides the video's controls. */
export const holdsWholeApp: boolean = true
