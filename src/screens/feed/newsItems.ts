import { getMixedContent } from '@/api/vuzazad/actions/content'
import { SPANISH_CODE } from '@/config/constants/languages'
import type { ContentItem, ContentState } from '@/domain/content/contentSlice'
import { i18nService } from '@/i18n/i18nService'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'
import { unique } from '@/util/values'

// Ids of the editorial lists.
export const NEWS = 'vuzazad-app'
export const NEWS_IN_SPANISH = 'vuzazad-vuzazad-app-spanish'

const ITEMS_PER_PAGE = 100

const NONE: readonly ContentItem[] = []

/** In Spanish, Spanish news comes first, and English videos are left out. */
export const shapeNewsItems = (mixed: ContentState['mixed'], language: string) => {
  const news = mixed[NEWS]?.data ?? NONE
  if (language !== SPANISH_CODE) return news
  const inSpanish = mixed[NEWS_IN_SPANISH]?.data ?? NONE
  return unique({
    data: [...inSpanish, ...news.filter(({ type }) => type !== 'video')],
    keyExtractor: ({ id }) => id,
  })
}

/** Loads the news from `offset` on. Spanish news only loads with the first page. */
export const loadNewsPage =
  (offset = 0): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    const isSpanish = i18nService.language() === SPANISH_CODE
    const slugs = isSpanish && !offset ? [NEWS, NEWS_IN_SPANISH] : [NEWS]
    return allWorked(
      slugs.map((slug) => {
        const page = { limit: ITEMS_PER_PAGE, offset, slug }
        return dispatch(sectionLoad(getMixedContent(page, { quietly: true })))
      }),
    )
  }
