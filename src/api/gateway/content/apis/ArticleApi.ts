import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class ArticleApi extends defineApi(API_PATH, content, {
  '/articles': `articlesGet: category gameId personId tag teamId ${PAGE} -> PageableCollection`,
  '/articles/{slug}': `articlesSlugGet: slug ${PAGE} -> Content`,
}) {}

export const Article = apiFactory(ArticleApi)
