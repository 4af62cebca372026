import { endpoints } from './endpoint'

const { change } = endpoints('v2')

export const Autopick = {
  editDraftStatus: change<{ readonly autopickId: string; readonly isReady: boolean }>(
    'autopick/editdraftstatus',
  ),
}
