/*
 * Lets a user edit their profile, change their password, sign out or delete their account. Once
 * loaded, the page submits its own `#open` form, which trades the signed values in its address for
 * a session. The token is kept in `session`, and each later form sends it, so opening has to
 * succeed first. The app hears of a sign-out, a new password or a deletion only after the service
 * has accepted it.
 */
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'
import { ask, find, onClose, onSubmit, post, query, show } from './accountPage'
import { Refusal } from './accountService'

/** End of the wanted address → section of this page. */
const SECTIONS: Readonly<Record<string, string>> = {
  '/account': 'profile',
  '/account/create-password': 'password',
  '/account/delete-account': 'deletion',
}

let session = ''

const endPasswordChange = () => {
  post({ type: 'qorid-password-updated' })
  find('#password .lead').textContent = 'Password changed. Sign in with your new one.'
  find('#changePassword').hidden = true
  show('password')
}

const openSession = () => {
  // These values were signed before the page opened, so they stop working once the password
  // changes.
  const proof = ['uid', 'signatureTimestamp', 'uidSignature'].map((name) => [name, query.get(name)])
  return ask('openSession', Object.fromEntries(proof))
}

onClose({ type: 'qorid-close-web-view' })

onSubmit({
  open: async () => {
    // Only a refusal because of a new password becomes null. Other errors go on to `onSubmit`,
    // which shows them in the form.
    const opened = await openSession().catch((error) => {
      if (error instanceof Refusal && error.hasNewPassword) return null
      throw error
    })
    // The user may have reloaded the page because the answer to their change got lost.
    if (!opened) return endPasswordChange()
    session = textOrEmpty(valueAt(opened, 'sessionInfo', 'token'))
    find('#email').textContent = textOrEmpty(valueAt(opened, 'profile', 'email'))
    for (const input of document.querySelectorAll<HTMLInputElement>('#save input')) {
      // An input's name is both the profile member read here and the one that `save` sends back.
      input.value = textOrEmpty(valueAt(opened, 'profile', input.name))
    }
    // The destination may be a full address or just a path. For example,
    // "/en/account/delete-account" shows `deletion`, and an unknown path shows `profile`.
    const { pathname } = new URL(query.get('destination') ?? '/account', location.origin)
    const page = Object.keys(SECTIONS).findLast((path) => pathname.endsWith(path)) ?? '/account'
    show(SECTIONS[page] ?? '')
  },
  save: async (profile) => {
    await ask('setAccount', { profile }, session)
    find('#save [role=status]').textContent = 'Saved.'
  },
  signOut: async () => {
    await ask('logout', {}, session)
    post({ type: 'qorid-logout-success' })
  },
  changePassword: async (passwords) => {
    await ask('setAccount', passwords, session)
    endPasswordChange()
  },
  deleteAccount: async (proof) => {
    await ask('deleteAccount', proof, session)
    post({ type: 'qorid-account-deleted' })
  },
})

document.addEventListener('DOMContentLoaded', () => {
  find('#toPassword').onclick = () => show('password')
  // `requestSubmit` fires a submit event, so opening gets the same disabled buttons and error
  // display as the other forms.
  find<HTMLFormElement>('#open').requestSubmit()
})
