/** React keeps hooks and contexts as chains. */
interface Link {
  readonly memoizedState?: unknown
  readonly memoizedValue?: unknown
  readonly next: Link | null
  /** Only hooks with a state have one. */
  readonly queue?: unknown
}

/** React's record of a component or view on the screen. */
export interface Fiber {
  /** The record from before the last change. */
  readonly alternate: Fiber | null
  readonly child: Fiber | null
  readonly dependencies: { readonly firstContext: Link | null } | null
  readonly flags: number
  readonly memoizedProps: object | null
  readonly memoizedState: Link | null
  readonly return: Fiber | null
  readonly sibling: Fiber | null
  readonly tag: number
  readonly type: unknown
}

const CLASS = 1
/** Functions, classes, and what `forwardRef` and `memo` return. */
const COMPONENTS = [0, CLASS, 11, 14, 15]
const HAS_RUN = 1

export const isComponent = ({ tag }: Fiber) => COMPONENTS.includes(tag)
export const isDrawn = (fiber: Fiber) => isComponent(fiber) && (fiber.flags & HAS_RUN) > 0

const nameOf = (type: unknown): string => {
  if (!type || (typeof type !== 'object' && typeof type !== 'function')) return ''
  const { displayName, name, render, type: inner } = type as Readonly<Record<string, unknown>>
  return String(displayName || name || nameOf(render) || nameOf(inner))
}

/** Names of the component and those around it. */
export const pathOf = (fiber: Fiber | null, length: number): readonly string[] => {
  if (!fiber || !length) return []
  const name = isComponent(fiber) && nameOf(fiber.type)
  return name ? [name, ...pathOf(fiber.return, length - 1)] : pathOf(fiber.return, length)
}

const linksOf = (first: Link | null | undefined): readonly Link[] =>
  first ? [first, ...linksOf(first.next)] : []

/** Everything that makes React draw a component again when it changes, by name. */
const causesOf = ({ dependencies, memoizedProps, memoizedState, tag }: Fiber) => {
  const causes = new Map<string, unknown>()
  for (const [name, value] of Object.entries(memoizedProps ?? {})) causes.set(`prop ${name}`, value)
  if (tag === CLASS) causes.set('state', memoizedState)
  const hooks = linksOf(tag === CLASS ? null : memoizedState)
  for (const [index, { memoizedState: value, queue }] of hooks.entries()) {
    if (queue) causes.set(`hook ${index + 1}`, value)
  }
  for (const { memoizedValue: value } of linksOf(dependencies?.firstContext)) {
    // Most contexts have no name, but an object with telling keys.
    causes.set(`context {${Object.keys(Object(value)).slice(0, 3).join(', ')}}`, value)
  }
  return causes
}

/** Says why React has drawn a component. */
export const reasonFor = (fiber: Fiber) => {
  if (!fiber.alternate) return 'new'
  const before = causesOf(fiber.alternate)
  const changed = [...causesOf(fiber)].filter(([name, value]) => value !== before.get(name))
  return changed.map(([name]) => name).join(', ') || 'forced or deferred'
}
