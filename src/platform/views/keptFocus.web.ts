/** A control and all elements around it, the innermost first. */
export type Place = readonly HTMLElement[]

/** In milliseconds. By then a closed dialog has returned the focus by itself. */
const SOON = 100

/** Text fields are left out, since focusing one opens the keyboard. */
const CONTROLS = 'a, button, select, [tabindex="0"]:not(input, textarea)'

/** The visible screens and their titles. A screen that only holds other screens has no title. */
const screens = new Map<Element, string>()

/** Where the focus was last. */
let last: Place = []

/** Where the focus was last outside of dialogs. */
let lastOnScreen: Place = []

/** The element that has the focus while a button is loading or disabled. */
let standIn:
  | { readonly part: Element; readonly giveBack: () => void; readonly stop: () => void }
  | undefined

const isInReach = (part: Element) =>
  part.isConnected && !part.matches(':disabled') && part.closest('[inert]') === null

const placeOf = (control: Element | null): Place =>
  control instanceof HTMLElement && control !== document.body
    ? [control, ...placeOf(control.parentElement)]
    : []

const titleOf = (screen: Element) =>
  [...screens].find(([inner, title]) => title && screen.contains(inner))?.[1] ?? ''

/** Focuses an element that isn't a control, and gives it a name while it has the focus. */
const focusPart = (part: HTMLElement, name: string) => {
  if (name) {
    const { ariaLabel } = part
    // Between a table and its rows, only a group of rows can stand.
    const isAroundRows = part.closest('[role]')?.role === 'table'
    const role = part.role ?? (isAroundRows ? 'rowgroup' : null)
    Object.assign(part, { ariaLabel: name, role: role ?? 'region' })
    part.addEventListener('blur', () => Object.assign(part, { ariaLabel, role }), { once: true })
  }
  if (!part.hasAttribute('tabindex')) part.tabIndex = -1
  part.focus({ preventScroll: true })
}

const nameOf = ({ ariaLabel, textContent }: Element) => ariaLabel || textContent

/** Whether `part` has lost only a button and the box around it, not a whole row of a list. */
const isButtonGone = (place: Place, part: HTMLElement) => place.indexOf(part) <= 2

/**
 * Finds the new element of a redrawn control, such as a button after its loading sign. If a row has
 * gone, several controls in `part` are its neighbours. A second press of Enter could then press one
 * with the same name, so this finds none.
 */
const findRedrawn = (place: Place, part: HTMLElement) => {
  const [control] = place
  const hasName = (one: Element) => control !== undefined && nameOf(one) === nameOf(control)
  const controls = [...part.querySelectorAll<HTMLElement>(CONTROLS)]
  const [only, ...others] = isButtonGone(place, part) ? controls.filter(hasName) : controls
  return only && !others.length && isInReach(only) && hasName(only) ? only : undefined
}

/** Lets `part` have the focus until the button inside it can be pressed again. */
const standInForButton = (place: Place, part: HTMLElement) => {
  const giveBack = () => {
    if (document.activeElement === part) findRedrawn(place, part)?.focus({ preventScroll: true })
  }
  const observer = new MutationObserver(giveBack)
  observer.observe(part, { attributes: true, childList: true, subtree: true })
  standIn?.stop()
  standIn = { giveBack, part, stop: () => observer.disconnect() }
}

/** Returns the focus to a control or, if that is gone, to the innermost element around it. */
const returnTo = (place: Place) => {
  const [control] = place
  const part = place.find(isInReach)
  const screen = place.find((around) => screens.has(around))
  if (!control || !part || !screen?.contains(part)) return false
  const isLeft = part === control && part.tabIndex >= 0
  const kept = isLeft ? part : findRedrawn(place, part)
  if (kept) {
    kept.focus({ preventScroll: true })
    return true
  }
  if (part !== control && isButtonGone(place, part)) standInForButton(place, part)
  focusPart(part, part.ariaLabel ? '' : titleOf(screen))
  return true
}

/** Moves the focus from a control to the element around it. */
export const focusAround = (control: HTMLElement) => {
  if (!returnTo(placeOf(control.parentElement))) control.blur()
}

const mendFocus = () => {
  const [control] = last
  if (document.activeElement !== document.body || !control || isInReach(control)) return
  if (returnTo(last) || returnTo(lastOnScreen)) return
  const shown = placeOf([...screens.keys()].find(isInReach) ?? null)
  const outermost = shown.findLast((part) => screens.has(part))
  if (outermost) focusPart(outermost, titleOf(outermost))
}

/**
 * When the focused element disappears or is disabled, the page loses the focus. This moves it back
 * to where it was. Call it after changes that may send no `focusout` event.
 */
export const mendFocusSoon = () => {
  setTimeout(mendFocus, SOON)
}

document.addEventListener('focusin', ({ target }) => {
  last = placeOf(target instanceof Element ? target : null)
  if (!last.some((part) => screens.has(part))) return
  lastOnScreen = last
  // A closed dialog returns the focus to the element that had it before.
  if (target === standIn?.part) return standIn.giveBack()
  standIn?.stop()
  standIn = undefined
})
document.addEventListener('focusout', mendFocusSoon)

/**
 * Whether a screen may take the focus: nothing visible has it, or only a screen inside this one.
 */
const isFree = (focused: Element | null, screen: Element) =>
  focused === null ||
  focused === document.body ||
  !isInReach(focused) ||
  (screens.has(focused) && screen.contains(focused))

/**
 * Call when a screen appears. Unless a visible control has the focus, this moves it to where it was
 * in the screen (`left`), or to the screen itself.
 */
export const enterScreen = (screen: HTMLElement, title: string, left: Place) => {
  screens.set(screen, title)
  const { activeElement } = document
  if (isFree(activeElement, screen)) {
    if (!returnTo(left)) focusPart(screen, titleOf(screen))
  } else if (activeElement instanceof HTMLElement && !activeElement.ariaLabel) {
    // The screen around this one already has the focus, but no title of its own.
    const isAround = screens.has(activeElement) && activeElement.contains(screen)
    if (isAround) focusPart(activeElement, title)
  }
}

/** Call when a screen disappears. Returns where the focus was in it, if it was there. */
export const leaveScreen = (screen: HTMLElement): Place => {
  screens.delete(screen)
  // A pressed button that now shows a loading sign is already gone.
  const isHeld = screen.contains(document.activeElement) || !last[0]?.isConnected
  return isHeld && last.includes(screen) ? last : []
}
