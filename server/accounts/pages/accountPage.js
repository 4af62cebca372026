// Shared by the account site's pages: calls the account service and reports back to the app.

const query = new URLSearchParams(location.search)
const apiKey = query.get('gig_apiKey') ?? query.get('apiKey')

export const post = (message) => {
  const text = JSON.stringify(message)
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text)
  else window.parent.postMessage(text, location.origin)
}

/** Sends `message` to the app when the user presses the close button or the Escape key. */
export const onClose = (message) => {
  const close = () => post(message)
  document.querySelector('#close').addEventListener('click', close)
  document.addEventListener('keydown', ({ key }) => key === 'Escape' && close())
}

/** Error code of the service → the form field with the mistake. */
const REFUSED_FIELDS = { 403042: 'password', 403043: 'email', 403044: 'birthday' }

/** Resolves with the service's reply; rejects with a message that the page can show. */
export const ask = async (operation, body, session) => {
  let reply
  try {
    reply = await fetch(`/accounts/${operation}`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        ...(session && { Authorization: `Bearer ${session}` }),
      },
      body: JSON.stringify({ apiKey, ...body }),
    })
  } catch {
    throw new Error('We can’t reach QOR Razedod. Check your connection and try again.')
  }
  const answer = await reply.json().catch(() => null)
  if (reply.ok && answer) return answer
  const faults = answer?.validationErrors ?? []
  const refusal = new Error(
    faults.map(({ message }) => message).join(' ') ||
      answer?.errorDetails ||
      'Something went wrong on our end. Please try again.',
  )
  // `fieldName` is a path such as "profile.firstName".
  const field = faults[0]?.fieldName.split('.').at(-1) ?? REFUSED_FIELDS[answer?.errorCode]
  throw Object.assign(refusal, { field })
}

/** After a refusal, focuses the field to correct or, if there is none, the button. */
const selectRefused = (form, refused) => {
  const field = [...form.elements].find((one) => !one.validity.valid) ?? form.elements[refused]
  if (!field) return form.querySelector('[type=submit]').focus()
  field.focus()
  field.select()
}

/**
 * Calls `act` when the form is submitted. Meanwhile, all buttons except "Close" are disabled. If
 * `act` fails, the form shows the error.
 */
export const onSubmit = (form, act) => {
  const message = form.querySelector('.message')
  const buttons = [...document.querySelectorAll('button:not(.close)')]
  const rest = (isResting) => {
    for (const button of buttons) button.disabled = isResting
  }
  form.addEventListener('submit', async (event) => {
    event.preventDefault()
    message.textContent = ''
    rest(true)
    const failure = await act(Object.fromEntries(new FormData(form))).catch((error) => error)
    rest(false)
    if (!failure) return
    message.textContent = failure.message
    selectRefused(form, failure.field)
  })
}
