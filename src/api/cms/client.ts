import { authorizedRequest } from '@/auth/authorizedRequest'
import { isRecord } from '@/util/values'
import { apiProdPath, METHOD_TYPES } from '../gateway/gatewayConstants'

interface Schema {
  readonly instanceNamespace: string
  readonly schemaName: string
  readonly schemaNamespace: string
}

interface Selection {
  /** Id of a single instance. */
  readonly id?: string | undefined
  /** State of the instance. Default: published. */
  readonly label?: string | undefined
  /** The fields to load, such as `alertPreferencesQuery`. */
  readonly schemaQuery: string
}

export interface InstanceRequest extends Schema, Selection {
  readonly clientToken: { readonly accessToken?: string | undefined }
}

interface InstancesRequest extends Omit<InstanceRequest, 'id' | 'label'> {
  readonly id?: readonly string[]
}

const PUBLISHED = 'PUBLISHED'

export const apiEndpoint = 'fe-store'

export const buildURL = () => `${apiProdPath}/${apiEndpoint}/instances`

export const buildVariables = ({
  instanceNamespace,
  schemaName,
  schemaNamespace,
}: Partial<Schema>) =>
  JSON.stringify({
    FE_STORE_INSTANCE_NAMESPACE: instanceNamespace,
    FE_STORE_TYPE_NAME: schemaName,
    FE_STORE_TYPE_NAMESPACE: schemaNamespace,
  })

export const buildViewer = ({ id, label, schemaQuery }: Selection) => {
  // Strings in the query language are written as in JSON.
  const ids = id ? `ids:[${JSON.stringify(id)}],` : ''
  const wanted = `${ids}label:${JSON.stringify(label || PUBLISHED)}`
  return `viewer{instances(${wanted}){edges{node${schemaQuery.replace(/\s/g, '')}}}}`
}

/** The found instances; none if a level of the reply is missing. Throws if a level is malformed. */
const edgesOf = (reply: unknown): readonly unknown[] => {
  const edges = ['data', 'viewer', 'instances', 'edges'].reduce((level, name) => {
    if (level === undefined) return undefined
    if (isRecord(level)) return level[name]
    throw new TypeError(`The CMS answered without a record that holds "${name}"`)
  }, reply)
  if (edges === undefined) return []
  if (Array.isArray(edges)) return edges
  throw new TypeError('The CMS answered without a list of instances')
}

const nodeOf = (edge: unknown) => {
  if (isRecord(edge)) return edge.node
  throw new TypeError('The CMS answered without this instance')
}

class InstanceService {
  async requestInstanceData(request: InstanceRequest): Promise<unknown> {
    const query = encodeURIComponent(`query{${buildViewer(request)}}`)
    const variables = encodeURIComponent(buildVariables(request))
    const address = `${buildURL()}?query=${query}&variables=${variables}`
    const reply = await authorizedRequest(request.clientToken, address, {
      method: METHOD_TYPES.GET,
      headers: { 'Content-Type': 'application/json' },
    })
    const { status, url } = reply
    if (status >= 200 && status < 300) return reply.json()
    throw new Error(JSON.stringify({ status, url }, null, 4))
  }

  /** All found instances, or the one at `index`. An empty record if nothing was found. */
  async getAllInstances(request: InstanceRequest, index?: number): Promise<unknown> {
    const reply = await this.requestInstanceData(request).catch(this.handleError(request))
    return this.pluckSchema(index)(reply)
  }

  async getInstance(request: InstanceRequest): Promise<unknown> {
    const instances = await this.getAllInstances(request)
    if (Array.isArray(instances)) return instances[0]
    throw new Error(`The CMS has no such ${request.schemaName}`)
  }

  /** Published instances by their ids, in the same order. */
  getInstances({ id: ids = [], ...request }: InstancesRequest): Promise<unknown[]> {
    return Promise.all(ids.map((id) => this.getInstance({ ...request, id, label: PUBLISHED })))
  }

  pluckSchema(index?: number) {
    return (reply: unknown): unknown => {
      const edges = edgesOf(reply)
      if (!edges.length) return {}
      return index === undefined ? edges.map(nodeOf) : nodeOf(edges[index])
    }
  }

  handleError({ schemaName }: Pick<InstanceRequest, 'schemaName'>) {
    return (error: unknown): never => {
      // biome-ignore lint/suspicious/noConsole: CMS editors look for their mistakes in the console
      console.error(`Error: requestInstance#${schemaName}`, error)
      throw error
    }
  }
}

/** Loads instances from the CMS. */
export const Instance = new InstanceService()
