/*
 * Keeps paged lists by key. A loaded page replaces or extends the list under its key, a failure
 * sets that entry to null, and a reply without a payload leaves the state as it is.
 */
import { listActions } from './actionTypes/list'
import { operations, sliceReducer } from './sliceReducer'

interface LoadedList {
  readonly total: number
  readonly data: readonly unknown[]
}

export interface ListState {
  readonly status: string
  /** A list is null after a failed load. */
  readonly lists: Readonly<Record<string, LoadedList | null>>
}

interface Page {
  readonly listKey: string
  readonly data: {
    readonly pager: { readonly total: number; readonly offset: number }
    readonly data: readonly unknown[]
  }
}

export const getInitialListState = (): ListState => ({ lists: {}, status: listActions.LIST_START })

/**
 * Offset 0 starts the list again, and any other offset appends. With 20 entries held, a page of 20
 * at offset 20 gives 40, but at offset 0 it leaves 20. After a failure nothing is held, so the
 * next page becomes the whole list.
 */
const withPage = (held: LoadedList | null | undefined, { data, pager }: Page['data']) => ({
  total: pager.total,
  data: held && pager.offset ? [...held.data, ...data] : data,
})

/** Nothing in this app dispatches the actions of this slice or reads it. */
export const listReducer = sliceReducer<ListState>({
  initial: getInitialListState,
  operations: operations(listActions, {
    GET_LIST: {
      success: (state, page: Page | undefined) =>
        page
          ? {
              ...state,
              lists: {
                ...state.lists,
                [page.listKey]: withPage(state.lists[page.listKey], page.data),
              },
            }
          : state,
      failure: (state, failed: Pick<Page, 'listKey'> | undefined) =>
        failed ? { ...state, lists: { ...state.lists, [failed.listKey]: null } } : state,
    },
  }),
})
