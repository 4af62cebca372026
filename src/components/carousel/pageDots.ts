import { isValidElement, type ReactElement, type ReactNode } from 'react'

export interface PageDotsProps {
  /** From 0. */
  readonly currentPage?: number | undefined
  readonly totalPages?: number | undefined
}

/** By this name a carousel knows the child that shows its pages. */
export const pageDotsName = 'CarouselPagination'

export const isPageDots = (child: ReactNode): child is ReactElement<PageDotsProps> =>
  isValidElement(child) &&
  typeof child.type === 'function' &&
  'displayName' in child.type &&
  child.type.displayName === pageDotsName
