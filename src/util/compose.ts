/**
 * Joins functions into one that runs them from the last to the first, with typed overloads for
 * none, one or two functions.
 */
type Step = (...values: never[]) => unknown

/** Combines functions from right to left: `compose(f, g)(x)` is `f(g(x))`. */
export function compose(): <Value>(value: Value) => Value
export function compose<Only extends Step>(only: Only): Only
export function compose<Values extends unknown[], Between, Result>(
  last: (between: Between) => Result,
  first: (...values: Values) => Between,
): (...values: Values) => Result
export function compose(...steps: ((...values: unknown[]) => unknown)[]) {
  if (!steps.length) return (value: unknown) => value
  // Without an initial value, `reduce` returns a single step as it is. The last step gets all the
  // arguments, each other step just one value.
  return steps.reduce(
    (outer, inner) =>
      (...values) =>
        outer(inner(...values)),
  )
}
