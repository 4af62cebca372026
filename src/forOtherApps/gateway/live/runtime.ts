import { API_PATH } from '@/api/gateway/live/apiPath'
import { apiStagingPath } from '../../realLeague/stagingGames'
import { configurationAt } from '../configurationAt'

export const BASE_PATH = `${apiStagingPath}/${API_PATH}`

export const Configuration = configurationAt(BASE_PATH)
