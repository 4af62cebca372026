export const API_PATH = 'content/v1'
export const API_PATH_STORIES = 'content/v0'
