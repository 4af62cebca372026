/** The social accounts for signing in. */
export const SOCIAL_PROVIDERS = {
  APPLE: { BUTTON_TEXT: 'LOGIN WITH APPLE', PROVIDER_NAME: 'apple' },
  FACEBOOK: { BUTTON_TEXT: 'LOGIN WITH FACEBOOK', PROVIDER_NAME: 'facebook' },
  GOOGLE: { BUTTON_TEXT: 'LOGIN WITH GOOGLE', PROVIDER_NAME: 'google' },
} as const
