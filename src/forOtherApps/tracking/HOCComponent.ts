import { Component } from 'react'
import { isRecord } from '@/util/values'

const memberOf = (target: unknown, name: string) => (isRecord(target) ? target[name] : undefined)

const call = (target: unknown, name: string, given: readonly unknown[] = []): unknown => {
  const member = memberOf(target, name)
  return typeof member === 'function' ? Reflect.apply(member, target, given) : null
}

/**
 * Base class of components that wrap a screen and call its methods, also if other wrappers with
 * `getWrappedInstance` are in between.
 */
export class HOCComponent<Props = object> extends Component<Props> {
  screen: unknown = null

  readonly setRef = (instance: unknown) => {
    if (instance) this.screen = instance
  }

  callChildFunction(name: string, ...given: readonly unknown[]): unknown {
    return this.screen ? this.callComponentFunctionRecursive(this.screen, name, ...given) : null
  }

  callComponentFunctionRecursive(
    target: unknown,
    name: string,
    ...given: readonly unknown[]
  ): unknown {
    if (typeof memberOf(target, name) === 'function') return call(target, name, given)
    const wrapped = call(target, 'getWrappedInstance')
    return wrapped ? this.callComponentFunctionRecursive(wrapped, name, ...given) : null
  }

  extractFromChild(name: string): unknown {
    const wrapped = call(this.screen, 'getWrappedInstance')
    return memberOf(this.screen, name) ?? memberOf(wrapped, name) ?? null
  }

  pageTrackingData = () => this.callChildFunction('pageTrackingData')
  componentDidAppear = () => this.callChildFunction('componentDidAppear')
  componentDidDisappear = () => this.callChildFunction('componentDidDisappear')
  onNavigationButtonPressed = (...given: readonly unknown[]) =>
    this.callChildFunction('onNavigationButtonPressed', ...given)

  async fetchData(): Promise<unknown> {
    const canFetch = typeof this.extractFromChild('fetchData') === 'function'
    return canFetch ? this.callChildFunction('fetchData') : {}
  }
}
