import { createAccountService, Refusal } from './accountService'

declare global {
  interface Window {
    /** Given by the app on Android. */
    readonly ReactNativeWebView?: { readonly postMessage: (text: string) => void }
  }
}

export const query = new URLSearchParams(location.search)

export const ask = createAccountService(
  location.origin,
  query.get('gig_apiKey') ?? query.get('apiKey'),
)

/** Tells the app about an event. */
export const post = (message: { readonly type: string; readonly reply?: unknown }) => {
  const text = JSON.stringify(message)
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text)
  else window.parent.postMessage(text, location.origin)
}

export const find = <Kind extends HTMLElement = HTMLElement>(selector: string) => {
  const found = document.querySelector<Kind>(selector)
  if (found) return found
  throw new Error(`The page has no ${selector}`)
}

/** Shows a section instead of the others. */
export const show = (id: string) => {
  for (const section of document.querySelectorAll('section')) section.hidden = section.id !== id
}

/** Sends `message` to the app when the user presses the close button or the Escape key. */
export const onClose = (message: { readonly type: string }) => {
  document.addEventListener('click', ({ target }) => {
    if (target instanceof Element && target.id === 'close') post(message)
  })
  document.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') post(message)
  })
}

/** After a refusal, selects the field to correct or, if there is none, the button. */
const selectRefused = (form: HTMLFormElement, refused: string) => {
  const named = form.elements.namedItem(refused)
  const field = form.querySelector<HTMLInputElement>('input:invalid') ?? named
  if (!(field instanceof HTMLInputElement)) {
    return form.querySelector<HTMLButtonElement>('[type=submit]')?.focus()
  }
  field.focus()
  field.select()
}

const restButtons = (isResting: boolean) => {
  for (const button of document.querySelectorAll<HTMLButtonElement>('button:not(.close)')) {
    button.disabled = isResting
  }
}

type Typed = Readonly<Record<string, string>>

const typedIn = (form: HTMLFormElement): Typed =>
  Object.fromEntries([...new FormData(form)].map(([name, value]) => [name, String(value)]))

/**
 * Id of a form → what happens when it is submitted. Meanwhile, all buttons except "Close" are
 * disabled. If that fails, the form shows the error.
 */
export const onSubmit = (acts: Readonly<Record<string, (typed: Typed) => Promise<unknown>>>) =>
  document.addEventListener('submit', async (event) => {
    event.preventDefault()
    const form = event.target
    if (!(form instanceof HTMLFormElement)) return
    for (const old of document.querySelectorAll('.message')) old.textContent = ''
    restButtons(true)
    try {
      await acts[form.id]?.(typedIn(form))
      restButtons(false)
    } catch (error) {
      restButtons(false)
      const message = form.querySelector('.message')
      if (message && error instanceof Error) message.textContent = error.message
      selectRefused(form, error instanceof Refusal ? error.field : '')
    }
  })
