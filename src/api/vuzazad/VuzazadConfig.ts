interface Settings {
  /** Address of the backend, without a slash at the end. */
  readonly apiPath: string
  readonly appKey: string
  /** Id of the user that an administrator acts as; "" for none. */
  readonly impersonateUserId: string
  readonly language: string
}

class VuzazadConfigService {
  private settings: Partial<Settings> = {}

  /** Changes the given settings, even to "", and keeps the others. */
  register(changes: { readonly [Name in keyof Settings]?: Settings[Name] | undefined }) {
    const given = Object.entries(changes).filter(([, value]) => value !== undefined)
    this.settings = { ...this.settings, ...Object.fromEntries(given) }
  }

  getApiPath() {
    return this.settings.apiPath ?? ''
  }

  getAppKey() {
    return this.settings.appKey ?? ''
  }

  getImpersonateUserId() {
    return this.settings.impersonateUserId ?? ''
  }

  getLanguage() {
    return this.settings.language ?? 'en'
  }
}

export const VuzazadConfig = new VuzazadConfigService()
