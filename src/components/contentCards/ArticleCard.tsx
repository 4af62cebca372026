/*
 * Adds an author's byline and fixed header and footer labels to `EditorialCard`.
 */
import { memo } from 'react'
import { EditorialCard, type EditorialCardProps } from './EditorialCard'

interface Props extends Omit<EditorialCardProps, 'testID'> {
  /**
   * Null, missing or empty gives an empty byline, which `EditorialCard` leaves out.
   */
  readonly authorName?: string | null | undefined
}

/** The card of an article or a promotion. */
export const ArticleCard = memo(({ authorName, ...card }: Props) => (
  <EditorialCard
    {...card}
    byline={authorName ? ` • By ${authorName}` : ''}
    footerLabel="Article Card Footer"
    headerLabel="Article Card Header"
  />
))
