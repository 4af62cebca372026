import { createContext, useContext } from 'react'

/**
 * Whether start-up has ended. Until then home shows the leagues of the last visit, and screens send
 * no requests.
 */
export const HasStarted = createContext(true)

export const useHasStarted = () => useContext(HasStarted)
