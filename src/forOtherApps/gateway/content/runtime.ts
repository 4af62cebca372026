/*
 * Ties the content address to a Configuration class, which falls back to it when no basePath is
 * given.
 */
import { API_PATH } from '@/api/gateway/content/apiPath'
import { apiProdPath } from '@/api/gateway/gatewayConstants'
import { configurationAt } from '../configurationAt'

export const BASE_PATH = `${apiProdPath}/${API_PATH}`

export const Configuration = configurationAt(BASE_PATH)
