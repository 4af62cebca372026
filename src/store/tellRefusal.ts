import { getErrors } from './errors'
import { type Failure, TRY_AGAIN, tellFailure } from './tellFailure'
import type { AppThunk } from './types'

interface Refusal extends Omit<Failure, 'message'> {
  /** The slice that holds the server's messages since the action failed. */
  readonly state: Parameters<typeof getErrors>[0]['state']
}

/** Tells the user why the server has refused a change. Returns whether it gave a reason. */
export const tellRefusal =
  ({ state, ...failure }: Refusal): AppThunk<boolean> =>
  (dispatch) => {
    const reasons = getErrors({ state }).join('\n')
    dispatch(tellFailure({ ...failure, message: reasons || TRY_AGAIN }))
    return reasons !== ''
  }
