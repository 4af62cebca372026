import type { content } from '@/api/gateway/content/models'
import type { RecordOf } from '@/api/gateway/recordTypes'
import { contentActions } from '@/store/actionTypes/content'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { decimal, orElse, text, textOrEmpty } from '@/util/conversions'
import { keepUnchanged } from '@/util/deepMerge'
import { valueAt } from '@/util/shapeRecord'
import { doesExist, unique } from '@/util/values'

type Content = RecordOf<typeof content, 'Content'>

const textOrNone = orElse(text, undefined)

/** An article, video or promo: the gateway's fields, and those that the app shows. */
export const shapeContentItem = (item: Content) => ({
  ...item,
  id: textOrEmpty(item.id),
  type: textOrNone(item.type),
  title: textOrNone(item.mobileTitle) ?? textOrNone(item.title),
  displayTitle: textOrNone(item.displayTitle),
  slug: textOrEmpty(item.slug),
  url: textOrNone(item.vuzazadLink) ?? textOrNone(item.webLink),
  webLink: textOrNone(item.webLink),
  ctaLink: textOrNone(item.ctaLink)?.trim(),
  imageUrl: textOrNone(valueAt(item, 'thumbnail', 'thumbnailUrl')),
  mcpId: textOrNone(item.mcpPlaybackId),
  duration: decimal(item.duration),
  author: typeof item.author === 'string' ? item.author : null,
  publishDate: textOrNone(item.publishDate),
  externalId: textOrNone(item.externalId),
})

export type ContentItem = ReturnType<typeof shapeContentItem>

export interface ContentState {
  readonly status: string
  /** Slug → the loaded part of its list. */
  readonly mixed: Readonly<
    Record<string, { readonly complete: boolean; readonly data: readonly ContentItem[] }>
  >
}

export const getInitialContentState = (): ContentState => ({
  mixed: {},
  status: contentActions.START,
})

interface MixedPayload {
  readonly data: RecordOf<typeof content, 'PageableCollection'> | null | undefined
  readonly params: {
    readonly limit?: number | undefined
    readonly offset?: number | undefined
    readonly slug: string
  }
}

const NOTHING: ContentState['mixed'][string] = { complete: false, data: [] }

/** The items after `item`; none if the list doesn't have it. */
const after = (item: ContentItem | undefined, list: readonly ContentItem[]) => {
  const place = list.findIndex(({ id }) => id === item?.id)
  return place < 0 ? [] : list.slice(place + 1)
}

const takePage = (state: ContentState, { data, params }: MixedPayload): ContentState => {
  const { limit, offset, slug } = params
  const held = state.mixed[slug] ?? NOTHING
  const page = (data?.items ?? []).filter(doesExist).map(shapeContentItem)
  const isLast = page.length < (limit || 1) || !valueAt(data, 'pagination', 'token')
  // A reloaded first page keeps the items after it, because the user may be reading there.
  const further = offset || isLast ? [] : after(page.at(-1), held.data)
  // If the list has grown at its top since the previous page, this page repeats some items.
  const items = unique({
    data: [...(offset ? held.data : []), ...page, ...further],
    keyExtractor: (item) => item.id || item,
  })
  const complete = further.length ? held.complete : isLast
  const mixed = { ...state.mixed, [slug]: { complete, data: items } }
  return { ...state, mixed: keepUnchanged(state.mixed, mixed) }
}

export const contentReducer = sliceReducer<ContentState>({
  initial: getInitialContentState,
  operations: operations(contentActions, { GET_MIXED: { success: takePage } }),
})
