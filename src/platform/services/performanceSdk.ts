import { outboxes } from './measurements'

const openedAt = Date.now()

/** The service that measures how fast the app is. */
export const performanceSdk = {
  /** Call this once, when the app is ready. */
  tellLaunch: (): void =>
    outboxes.performance.tell({ event: 'launch', milliseconds: String(Date.now() - openedAt) }),

  setCollection: (isOn: boolean): void => outboxes.performance.setCollection(isOn),
}
