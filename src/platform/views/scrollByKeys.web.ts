const STOPS =
  ':is(a[href], button, iframe, input, select, textarea, [tabindex]):not(:disabled, [tabindex="-1"])'

const elementOf = (area: object | null) => {
  const getElement = area && 'getScrollableNode' in area ? area.getScrollableNode : undefined
  const element: unknown = typeof getElement === 'function' ? getElement.call(area) : undefined
  return element instanceof HTMLElement ? element : undefined
}

const scrolls = ({ clientHeight, clientWidth, scrollHeight, scrollWidth }: HTMLElement) =>
  scrollHeight > clientHeight || scrollWidth > clientWidth

/**
 * The `ref` of a scrolling area. The arrow keys scroll only the area that has the focus inside it,
 * so an area without controls can be focused itself.
 */
export const scrollByKeys = (area: object | null): void => {
  const element = elementOf(area)
  if (!element) return
  const observer = new ResizeObserver(() => {
    if (scrolls(element) && !element.querySelector(STOPS)) element.tabIndex = 0
    else element.removeAttribute('tabindex')
  })
  for (const part of [element, ...element.children]) observer.observe(part)
}
