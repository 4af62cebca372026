import * as accountSdk from '@/platform/account/accountSdk'
import type { ReplyRecord } from '@/util/shapeRecord'
import { type NewUser, shapeUserData } from './newAccount'

/** Runs account operations. A failed one rejects with an `AccountFailure`. */
export interface AccountModule extends Omit<typeof accountSdk, 'register'> {
  readonly register: (user: NewUser, include?: string) => Promise<ReplyRecord>
}

/** Account operations on phones, tablets and in browsers. Televisions use `televisionModule`. */
export const sdkModule: AccountModule = {
  ...accountSdk,
  register: async (user, include) =>
    accountSdk.register(user.email, user.password, await shapeUserData(user, include)),
}
