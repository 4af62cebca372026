import { isValidElement, type ReactElement, type ReactNode } from 'react'

export interface PageDotsProps {
  /** 0 for the first page. */
  readonly currentPage?: number | undefined
  readonly totalPages?: number | undefined
}

/** The display name by which a carousel finds its dots. */
export const pageDotsName = 'CarouselPagination'

export const isPageDots = (child: ReactNode): child is ReactElement<PageDotsProps> =>
  isValidElement(child) &&
  typeof child.type === 'function' &&
  'displayName' in child.type &&
  child.type.displayName === pageDotsName
