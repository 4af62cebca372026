// Error codes of the account service.
export const GIGYA_CANCELED_ERROR_CODE = '200001'
export const GIGYA_EXISTING_LOGIN_ERROR_CODE = '403043'
export const GIGYA_INCOMPLETE_REGISTRATION_ERROR_CODE = '206001'
