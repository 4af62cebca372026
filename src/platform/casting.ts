/** Without a casting service there is never a screen to cast to. */
export const casting = {
  setup: async (_appId: string): Promise<void> => undefined,
  isAvailable: async (): Promise<boolean> => false,
}
