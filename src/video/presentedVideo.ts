let closeShown: (() => void) | null = null

/** The player that fills the window; there is one at most. */
export const presentedVideo = {
  present(close: () => void) {
    closeShown = close
    return () => {
      if (closeShown === close) closeShown = null
    }
  },
  isPresented: async () => closeShown !== null,
  closeModule: async () => closeShown?.(),
}
