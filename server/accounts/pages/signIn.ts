/*
 * Signs users in, registers them, or sends them a link to a new password. Each form has an act
 * that asks the account service, and errors thrown there appear in the form. After a sign-in or
 * registration, the service's whole reply goes to the app. The page also lists the demo accounts,
 * and a press on one fills in the sign-in form and submits it, so it takes the same path as typed
 * details.
 */
import { httpRequest } from '@/platform/network/http'
import { recordsOf, valueAt } from '@/util/shapeRecord'
import { ask, find, onClose, onSubmit, post, show } from './accountPage'

const INCLUDE = 'loginIDs,profile,subscriptions,data'

onClose({ type: 'account-cancelled' })

onSubmit({
  signIn: async ({ loginID, password }) => {
    if (!loginID || !password) throw new Error('Enter your email and password.')
    const reply = await ask('login', { include: INCLUDE, loginID, password })
    post({ type: 'account-signed-in', reply })
  },

  register: async ({ birthday, email, firstName, lastName, password }) => {
    if (!birthday) throw new Error('Enter your date of birth.')
    // "1990-05-02" becomes 1990, 5 and 2. The month counts from 1, and the age check of the
    // service subtracts 1 itself.
    const [birthYear, birthMonth, birthDay] = birthday.split('-').map(Number)
    const profile = { birthDay, birthMonth, birthYear, country: 'US', firstName, lastName }
    const account = { email, finalizeRegistration: true, include: INCLUDE, password, profile }
    post({ type: 'account-signed-in', reply: await ask('register', account) })
  },

  remind: async ({ loginID }) => {
    // When this fails, `onSubmit` focuses the first invalid input of the form.
    if (!find<HTMLFormElement>('#remind').checkValidity()) {
      throw new Error('Enter your email address.')
    }
    await ask('forgotPassword', { loginID })
    // Worded with "if" because the service sends nothing to unknown addresses, and the page must
    // not reveal which ones have an account.
    find('[role=status]').textContent =
      `Check your email. If ${loginID} has an account, the link is there. It works for an hour.`
  },
})

const emailIn = (section: string) => find<HTMLInputElement>(`${section} [autocomplete=username]`)

// Buttons that lead to another form keep the email that the user has already typed.
document.addEventListener('click', ({ target }) => {
  const wanted = target instanceof HTMLElement && target.dataset.shows
  if (!wanted) return
  // This has to come before `show`, since the email is read from the section that is still
  // visible.
  emailIn(`#${wanted}`).value = emailIn('section:not([hidden])').value
  show(wanted)
  find(`#${wanted} input`).focus()
})

const signInAs = (email: string, password: string) => {
  emailIn('#signIn').value = email
  find<HTMLInputElement>('#signIn [name=password]').value = password
  find<HTMLFormElement>('#signIn').requestSubmit()
}

/**
 * Sets the text as `textContent`, so markup in a name or note is shown as plain characters.
 */
const element = (kind: string, text: string, className = '') =>
  Object.assign(document.createElement(kind), { className, textContent: text })

const showPeople = async () => {
  const reply = await httpRequest(`${location.origin}/accounts/demo`, { isLoad: true })
  const answer = await reply.json()
  for (const [, account] of recordsOf(valueAt(answer, 'accounts'))) {
    const [name, email, note] = [account.name, account.email, account.note].map(String)
    // Keeps the first character of each word, so "Ida Fen" gives "IF".
    const initials = name?.replace(/(\S)\S*\s*/g, '$1') ?? ''
    const words = document.createElement('span')
    words.append(element('b', name ?? ''), element('small', note ?? ''))
    // A button without this type would submit a form that surrounds it.
    const button = Object.assign(element('button', '', 'person'), { type: 'button' })
    button.append(element('span', initials, 'initials'), words)
    // The answer holds one password, which all listed accounts share.
    button.onclick = () => signInAs(email ?? '', String(valueAt(answer, 'password')))
    const item = document.createElement('li')
    item.append(button)
    find('.people').append(item)
  }
}

document.addEventListener('DOMContentLoaded', () => {
  // Focused before the list is requested, so the user can start typing while it loads.
  emailIn('#signIn').focus()
  return showPeople()
})
