interface MountedScreen {
  /** Key of the screen's route. */
  readonly key: string
  readonly instance: { readonly trackPage: () => void }
}

let mountedScreens: MountedScreen[] = []

/** The mounted screens that report their own page views. */
export const PageTrackingConfiguration = {
  getPageTrackingMountedScreens: () => mountedScreens,
  clearMountedInstances() {
    mountedScreens = []
  },
}
