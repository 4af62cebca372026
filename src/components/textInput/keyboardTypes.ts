/** The keyboards that a text field may ask for, by the platform's names. */
export const KEYBOARD_TYPES = {
  DEFAULT: 'default',
  EMAIL_ADDRESS: 'email-address',
  NUMBER_PAD: 'number-pad',
  PHONE_PAD: 'phone-pad',
} as const
