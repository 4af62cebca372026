export const DRAFTED = 'This can only be changed before the draft.'

/** Properties that disable a field after the draft has begun. */
export const BARRED = { enabled: false, subtitle: DRAFTED } as const
