import { API_PATH } from '@/api/gateway/football/apiPath'
import { GamesApi } from '@/api/gateway/football/apis/GamesApi'
import { Configuration } from '@/api/gateway/runtime'
import type { AuthToken } from '@/auth/authToken'
import { environmentConfig } from '@/config/environment/environmentConfig'
import { doesExist } from '@/util/values'
import { getGameByExternalId } from './facade'

export const apiStagingPath = environmentConfig.staging.pavixApiPath

/** Source of the game id that staging and production share. */
const SHARED_SOURCE = 'vext'

/** Finds the production id of a staging game; null if the game has no shared id. */
export const getProdGameIdFromStageGameId = async ({
  stgGameId: gameId,
  token,
}: {
  readonly stgGameId: string
  readonly token: AuthToken
}) => {
  const staging = new GamesApi(
    new Configuration({
      basePath: `${apiStagingPath}/${API_PATH}`,
      apiKey: `Bearer ${token.accessToken}`,
    }),
  )
  const game = await staging.gamesGameIdGet({ gameId, withExternalIds: true })
  const shared = game?.externalIds?.filter(doesExist).find(({ source }) => source === SHARED_SOURCE)
  if (!shared) return null
  const found = await getGameByExternalId({ id: String(shared.id), source: SHARED_SOURCE, token })
  return found?.id ?? null
}
