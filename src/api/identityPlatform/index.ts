// Exports for the league's other apps.
export { PavixConfig } from '@/config/pavixConfig'
export { asyncUnifiedResponse } from '@/config/pavixResponse'
export * from '../cms/namespaces'
export { METHOD_TYPES } from '../gateway/gatewayConstants'
export { MervoxConfig } from '../gateway/mervoxConfig'
export { Pavix as default } from './Pavix'
