import { valueAt } from '@/util/shapeRecord'
import { ask, find, onSubmit } from './accountPage'

const token = location.hash.slice(1)

const end = (message: string) => {
  find('.lead').textContent = message
  find('#setPassword').hidden = true
}

onSubmit({
  setPassword: async ({ newPassword }) => {
    await ask('resetPassword', { newPassword, token })
    end('Password changed. Sign in with your new one.')
  },
})

// The user may have reloaded the page because the answer to their change got lost, or have opened
// the letter once more.
document.addEventListener('DOMContentLoaded', async () => {
  // If this fails, the user can still try to set a password.
  const link = await ask('getPasswordLink', { token }).catch(() => null)
  if (valueAt(link, 'isUsed')) {
    end('This link has set your new password. Sign in with it, or ask for another link there.')
  }
})
