// Takes the place of libraries' functions that the app doesn't use, but whose libraries call them.

const doNothing = () => undefined

export default doNothing
export { doNothing as createScreenFactory }
