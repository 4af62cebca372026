// Sends a page's forms without leaving the page, so that no answers are lost if the league can't be
// reached.
import { parseJson } from '@/util/parseJson'
import { valueAt } from '@/util/shapeRecord'
import { sendFromPage } from './sendFromPage'

const greetings: (() => void)[] = []

/** Calls `greet` when the page has loaded, and after each form, when the next page is there. */
export const onEachPage = (greet: () => void) => {
  greetings.push(greet)
  document.addEventListener('DOMContentLoaded', greet)
}

const message = Object.assign(document.createElement('p'), { className: 'message', role: 'alert' })

/** Resolves with the next page. */
const send = async (form: HTMLFormElement, button: HTMLElement | null) => {
  const typed = [...new FormData(form)].map(([name, value]) => [name, String(value)])
  if (button instanceof HTMLButtonElement && button.name) typed.push([button.name, button.value])
  const reply = await sendFromPage(form.action, {
    body: new URLSearchParams(typed).toString(),
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  })
  const text = await reply.text()
  const page = new DOMParser().parseFromString(text, 'text/html')
  const main = page.querySelector('main')
  // A gateway may have a page of its own, which mustn't replace what the user has typed.
  if (main && reply.status < 500) return { main, title: page.title }
  const reason = valueAt(parseJson(text), 'message')
  throw new Error(String(reason ?? 'Something went wrong on our end. Please try again.'))
}

document.addEventListener('submit', async (event) => {
  event.preventDefault()
  const { submitter: button, target: form } = event
  if (!(form instanceof HTMLFormElement)) return
  message.remove()
  // A second press would send the form twice.
  form.inert = true
  try {
    const { main, title } = await send(form, button)
    document.title = title
    document.querySelector('main')?.replaceWith(main)
    scrollTo(0, 0)
    for (const greet of greetings) greet()
  } catch (error) {
    form.inert = false
    message.textContent = error instanceof Error ? error.message : ''
    const pressed = button ?? form.querySelector<HTMLElement>('[type=submit]')
    pressed?.before(message)
    pressed?.focus()
  }
})
