import { createContext, useContext } from 'react'

/**
 * Whether start-up has ended. Home shows the leagues of last time before that; whatever asks the
 * league for something waits until then.
 */
export const HasStarted = createContext(true)

export const useHasStarted = () => useContext(HasStarted)
