/** A browser takes the picture alone out of the page, which stays with its buttons. */
export const holdsWholeApp: boolean = false

/** Not every browser knows the action that stands for it. */
interface Session {
  setActionHandler(action: string, handler: (() => void) | null): void
}

const answer = (handler: (() => void) | null) => {
  const session: Session = navigator.mediaSession
  try {
    session.setActionHandler('enterpictureinpicture', handler)
  } catch {
    // Its user opens the window by the button.
  }
}

/** Lets the browser open the small window when the user leaves the page; returns how to stop that. */
export const offerSmallWindow = (open: () => void): (() => void) => {
  answer(open)
  return () => answer(null)
}
