import { type ComponentRef, createContext, useContext } from 'react'
import type { View } from 'react-native'
import type { RemoteKey } from '@/platform/system/remoteControl'
import { FIRST } from './neighbours'

type FocusableView = ComponentRef<typeof View>
type Listener = (key: RemoteKey) => void

/** A television's remote control for one player: its keys, and the views that it can focus. */
export class RemoteControl {
  private readonly views = new Map<string, FocusableView>()
  private readonly watchers = new Set<() => void>()
  private readonly listeners = new Set<Listener>()
  private active: string | undefined
  private focused: string | undefined
  private changes = 0

  /** Calls the watcher when views are added or removed. */
  readonly subscribe = (watcher: () => void) => {
    this.watchers.add(watcher)
    return () => {
      this.watchers.delete(watcher)
    }
  }

  readonly getChanges = () => this.changes

  /** Makes a view focusable by its id. The returned function removes it. */
  readonly add = (id: string, view: FocusableView) => {
    this.views.set(id, view)
    this.tellChange()
    return () => {
      if (this.views.get(id) !== view) return
      this.views.delete(id)
      this.tellChange()
    }
  }

  readonly find = (ids: readonly string[] = []): FocusableView | undefined => {
    for (const id of ids) {
      const view = this.views.get(id)
      if (view) return view
    }
    return undefined
  }

  readonly focusById = (id: string) => this.find([id])?.focus()

  /** Focuses the view given to `remember` if it is shown, otherwise the first available one. */
  readonly focusFirst = (): boolean => {
    const view = this.find(this.active ? [this.active, ...FIRST] : FIRST)
    view?.focus()
    return view !== undefined
  }

  readonly remember = (id: string | undefined) => {
    this.active = id
  }

  readonly enter = (id: string) => {
    this.focused = id
  }

  readonly leave = (id: string) => {
    if (this.focused === id) this.focused = undefined
  }

  hasFocus(): boolean {
    return this.focused !== undefined && this.views.has(this.focused)
  }

  readonly onKey = (listener: Listener) => {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  readonly press = (key: RemoteKey) => {
    for (const listener of [...this.listeners]) listener(key)
  }

  private tellChange(): void {
    this.changes += 1
    for (const watcher of [...this.watchers]) watcher()
  }
}

/** Controls outside a player use the default, which gets no keys. */
export const RemoteControlContext = createContext(new RemoteControl())

export const useRemoteControl = () => useContext(RemoteControlContext)
