// Browsers don't tell whether a screen reader is on.
export const onScreenReaderChange = (_listener: (isEnabled: boolean) => void) => () => undefined

/** In ms. Screen readers only read changes, so the region has to exist before its text. */
const PAUSE = 100

/** In ms. Afterwards the text is no longer news, and mustn't be found in the page. */
const TIME_TO_READ = 10_000

let region: HTMLElement | undefined

const createRegion = () => {
  const created = document.createElement('div')
  created.setAttribute('aria-live', 'polite')
  created.style.cssText = 'clip-path: inset(50%); height: 1px; position: fixed; width: 1px'
  return document.body.appendChild(created)
}

export const announce = (text: string) => {
  region ??= createRegion()
  // Each text has its own element, so that two at once are both read.
  const said = document.createElement('p')
  said.textContent = text
  setTimeout(() => region?.append(said), PAUSE)
  setTimeout(() => said.remove(), PAUSE + TIME_TO_READ)
}

/** Screen readers read only the label of a view with this role, not the texts in it. */
export const readAsOne: object = { role: 'img' }

export const readAsAlert: object = { role: 'alert' }
