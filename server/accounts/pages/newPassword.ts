import { ask, find, onSubmit } from './accountPage'

onSubmit({
  setPassword: async ({ newPassword }) => {
    await ask('resetPassword', { newPassword, token: location.hash.slice(1) })
    find('.lead').textContent = 'Password changed. Sign in with your new one.'
    find('#setPassword').hidden = true
  },
})
