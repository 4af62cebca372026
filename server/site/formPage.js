// Sends a page's form without leaving the page, so that no answers are lost if the league can't be
// reached.

const UNREACHABLE = 'We can’t reach QOR Razedod. Check your connection and try again.'

const message = document.createElement('p')
message.className = 'message'
message.role = 'alert'

/** Resolves with the next page. */
const send = async (form, button) => {
  const answers = new FormData(form)
  if (button?.name) answers.append(button.name, button.value)
  const reply = await fetch(form.action, { method: 'POST', body: answers })
  const page = new DOMParser().parseFromString(await reply.text(), 'text/html')
  if (page.querySelector('main')) return page
  throw new Error(`The league answered with status ${reply.status}`)
}

document.addEventListener('submit', async (event) => {
  event.preventDefault()
  const { submitter: button, target: form } = event
  message.remove()
  // A second press would send the form twice.
  form.inert = true
  const page = await send(form, button).catch(() => undefined)
  form.inert = false
  if (page) {
    document.title = page.title
    document.querySelector('main').replaceWith(page.querySelector('main'))
    return scrollTo(0, 0)
  }
  message.textContent = UNREACHABLE
  const pressed = button ?? form.lastElementChild
  pressed.before(message)
  pressed.focus()
})
