import { setting } from '@/config/environment/hosts'

// Types of actions.
export const LOAD_CONFIG = 'LOAD_CONFIG'
export const PURGE_CONFIG = 'PURGE_CONFIG'

/** Firebase settings of the apps' web versions. */
export const FIREBASE_CONFIG = {
  WEB: {
    apiKey: setting('FIREBASE_API_KEY'),
    authDomain: setting('FIREBASE_AUTH_DOMAIN'),
    databaseURL: setting('FIREBASE_DATABASE_URL'),
    projectId: setting('FIREBASE_PROJECT_ID'),
    storageBucket: '',
    messagingSenderId: setting('FIREBASE_SENDER_ID'),
    appId: setting('FIREBASE_APP_ID'),
  },
} as const
