interface MountedScreen {
  /** Of the route that the screen was mounted for. */
  readonly key: string
  readonly instance: { readonly trackPage: () => void }
}

let mountedScreens: MountedScreen[] = []

/** The screens that tell their own view when they come into view. */
export const PageTrackingConfiguration = {
  getPageTrackingMountedScreens: () => mountedScreens,
  clearMountedInstances() {
    mountedScreens = []
  },
}
