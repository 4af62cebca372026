/*
 * Pairs each account page event type with a readable message, so that one entry such as
 * QORID_WEBVIEW_EVENTS.LOGOUT_SUCCESS carries both.
 */
import { QORID_WEBVIEW_EVENT_TYPES } from '@/auth/accountPageEvents'

export const QORID_WEBVIEW_EVENT_MESSAGES = {
  LOGOUT_SUCCESS: 'QOR ID Logout Successful',
  PASSWORD_UPDATED: 'QOR ID Password Updated',
  CLOSE_WEB_VIEW: 'QOR ID Close Web View',
  ACCOUNT_DELETED: 'QOR ID Account Deleted',
} as const

/**
 * Taken from the table of types, so under strict checks a name added there without a message here
 * fails to compile in eventOf.
 */
type EventName = keyof typeof QORID_WEBVIEW_EVENT_TYPES

const eventOf = (name: EventName) => ({
  type: QORID_WEBVIEW_EVENT_TYPES[name],
  message: QORID_WEBVIEW_EVENT_MESSAGES[name],
})

export const QORID_WEBVIEW_EVENTS = {
  LOGOUT_SUCCESS: eventOf('LOGOUT_SUCCESS'),
  PASSWORD_UPDATED: eventOf('PASSWORD_UPDATED'),
  CLOSE_WEB_VIEW: eventOf('CLOSE_WEB_VIEW'),
  ACCOUNT_DELETED: eventOf('ACCOUNT_DELETED'),
} as const
