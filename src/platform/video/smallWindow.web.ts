/** In browsers the small window shows only the video; the page stays as it is. */
export const holdsWholeApp: boolean = false

/** TypeScript's own type lacks the action for the small window. Some browsers lack it, too. */
interface Session {
  setActionHandler(action: string, handler: (() => void) | null): void
}

const answer = (handler: (() => void) | null) => {
  const session: Session = navigator.mediaSession
  try {
    session.setActionHandler('enterpictureinpicture', handler)
  } catch {
    // The user can still open the small window with the button.
  }
}

/** Opens the small window when the user leaves the page, until the returned function is called. */
export const offerSmallWindow = (open: () => void): (() => void) => {
  answer(open)
  return () => answer(null)
}
