interface KeyEvent {
  readonly nativeEvent: {
    readonly altKey: boolean
    readonly code: string
    readonly ctrlKey: boolean
    readonly metaKey: boolean
  }
  readonly preventDefault: () => void
}

/** The keys that move a slider. All others go to the player. */
const KEYS = new Map([
  ['ArrowLeft', -1],
  ['ArrowRight', 1],
])

const ACTIONS = [{ name: 'decrement' }, { name: 'increment' }] as const

interface ActionEvent {
  readonly nativeEvent: { readonly actionName: string }
}

/** For sliders: arrow keys and screen readers move one step back (-1) or ahead (1). */
export const slideSteps = (onStep: (direction: number) => void): object => ({
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }: ActionEvent) =>
    onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
  onKeyDown: (event: KeyEvent) => {
    const { altKey, code, ctrlKey, metaKey } = event.nativeEvent
    const direction = KEYS.get(code)
    if (!direction || altKey || ctrlKey || metaKey) return
    event.preventDefault()
    onStep(direction)
  },
})
