import { endpoints } from './endpoint'

const { get } = endpoints('v2')

export const Autopick = {
  editDraftStatus: get<{ readonly autopickId: string; readonly isReady: boolean }>(
    'autopick/editdraftstatus',
  ),
}
