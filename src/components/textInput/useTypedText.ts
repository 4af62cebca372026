import { useState } from 'react'
import { SessionStorage } from '@/platform/storage/sessionStorage'
import { getStore } from '@/store/getStore'
import { getUserId } from '@/store/userSelectors'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

const keyOf = (field: string) => `typed.${field}`

const currentUserId = () => getUserId(getStore().getState().userState)

/**
 * Browsers keep a typed text until the tab closes, in case the page is reloaded. An empty text
 * deletes the kept one. `first` is the text that was in the field before.
 */
export const keepTyped = (field: string, text: string, first = '') =>
  text
    ? SessionStorage.set(keyOf(field), { first, text, userId: currentUserId() })
    : SessionStorage.remove(keyOf(field))

/** The text that this user has typed in place of `first`, or else `first`. */
export const readTyped = (field: string, first = '') => {
  const kept = recordAt(SessionStorage.get(keyOf(field)))
  // Some forms can be filled in before the sign-in.
  const isOwn = !kept.userId || kept.userId === currentUserId()
  return (isOwn && kept.first === first && textOrEmpty(kept.text)) || first
}

/**
 * Like `useState`, for a typed text that survives a reload of the page. Call `keepTyped(field, '')`
 * once the text has been sent. Not for passwords, since browsers don't encrypt it.
 */
export const useTypedText = (field: string, first = '') => {
  const [text, setText] = useState(() => readTyped(field, first))
  const type = (typed: string) => {
    setText(typed)
    keepTyped(field, typed, first)
  }
  return [text, type] as const
}
