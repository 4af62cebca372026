import { valueAt } from '@/util/shapeRecord'
import { ask, find, onSubmit } from './accountPage'

const token = location.hash.slice(1)

const tellChanged = () => {
  find('.lead').textContent = 'Password changed. Sign in with your new one.'
  find('#setPassword').hidden = true
}

onSubmit({
  setPassword: async ({ newPassword }) => {
    await ask('resetPassword', { newPassword, token })
    tellChanged()
  },
})

// The user may have reloaded the page because the answer to their change got lost.
document.addEventListener('DOMContentLoaded', async () => {
  // If this fails, the user can still try to set a password.
  const link = await ask('getPasswordLink', { token }).catch(() => null)
  if (valueAt(link, 'isUsed')) tellChanged()
})
