/** Operations that must take effect only once, even if their answer gets lost. */
export const ACCOUNT_CHANGES = ['finalizeRegistration', 'forgotPassword', 'register', 'setAccount']
