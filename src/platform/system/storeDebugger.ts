interface Connection {
  init(state: unknown): void
  send(action: unknown, state: unknown): void
}

declare global {
  /** Set by the debugger, if the developer has one. */
  var __REDUX_DEVTOOLS_EXTENSION__:
    | { connect(options: { readonly name: string }): Connection }
    | undefined
}

/** The debugger on the developer's computer that shows actions and state. */
export const connectStoreDebugger = (): Connection | undefined =>
  globalThis.__REDUX_DEVTOOLS_EXTENSION__?.connect({ name: 'QOR Razedod' })
