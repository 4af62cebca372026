// Members that describe the component itself, and must not be copied to another one.
const OWN = new Set([
  ...Object.getOwnPropertyNames(class {}),
  ...['$$typeof', 'compare', 'render', 'type'],
  ...['contextType', 'defaultProps', 'displayName', 'propTypes'],
  ...['getDerivedStateFromError', 'getDerivedStateFromProps'],
])

/** Copies the static members of a component to its wrapper. */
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
