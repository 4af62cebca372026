/** The platform's names for its keyboards. */
export const KEYBOARD_TYPES = {
  DEFAULT: 'default',
  EMAIL_ADDRESS: 'email-address',
  NUMBER_PAD: 'number-pad',
  PHONE_PAD: 'phone-pad',
} as const
