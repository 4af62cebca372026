// A wrapper has its own of what the language and React keep on a component.
const OWN = new Set([
  ...Object.getOwnPropertyNames(class {}),
  ...['$$typeof', 'compare', 'render', 'type'],
  ...['contextType', 'defaultProps', 'displayName', 'propTypes'],
  ...['getDerivedStateFromError', 'getDerivedStateFromProps'],
])

/** The wrapper with the static members of what it wraps. */
export const withStaticsOf = <Wrapped extends object, Wrapper extends object>(
  wrapped: Wrapped,
  wrapper: Wrapper,
): Wrapper => {
  for (const name of Object.getOwnPropertyNames(wrapped)) {
    const member = Object.getOwnPropertyDescriptor(wrapped, name)
    if (member && !OWN.has(name)) Object.defineProperty(wrapper, name, member)
  }
  return wrapper
}
