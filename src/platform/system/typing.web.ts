import { useSyncExternalStore } from 'react'

const TEXT_FIELDS = 'textarea, input:not([type="checkbox"], [type="radio"], [type="range"])'

const subscribe = (listener: () => void) => {
  document.addEventListener('focusin', listener)
  document.addEventListener('focusout', listener)
  return () => {
    document.removeEventListener('focusin', listener)
    document.removeEventListener('focusout', listener)
  }
}

export const isTyping = () => document.activeElement?.matches(TEXT_FIELDS) ?? false

/** Whether a text field has the focus. On a phone, the keyboard is open then. */
export const useIsTyping = () => useSyncExternalStore(subscribe, isTyping)

/** In browsers, pressing a button closes the keyboard, so messages needn't move above it. */
export const useKeyboardHeight = () => 0
