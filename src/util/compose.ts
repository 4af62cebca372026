type Step = (...values: never[]) => unknown

/** One function of several: the last takes the arguments, each other the result to its right. */
export function compose(): <Value>(value: Value) => Value
export function compose<Only extends Step>(only: Only): Only
export function compose<Values extends unknown[], Between, Result>(
  last: (between: Between) => Result,
  first: (...values: Values) => Between,
): (...values: Values) => Result
export function compose(...steps: ((...values: unknown[]) => unknown)[]) {
  if (!steps.length) return (value: unknown) => value
  return steps.reduce(
    (outer, inner) =>
      (...values) =>
        outer(inner(...values)),
  )
}
