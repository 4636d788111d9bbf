import { lesen, loeschen } from '@/platform/speicher'
import { api } from '../daten/api'
import { nacheinander } from '../daten/nacheinander'
import { tokenLesen } from './token'

/** Under this the device keeps the name by which the push service reaches it. */
export const PUSH_TOKEN = 'velun_push_token'

/** After a sign-out: notifications of the account must not reach this device any more. Answers whether that is settled. */
export const pushTokenAbgeben = (): Promise<boolean> =>
  nacheinander(PUSH_TOKEN, async () => {
    const token = await lesen(PUSH_TOKEN).catch(() => null)
    // Whoever has signed in since takes the device over with the same token.
    if (!token || (await tokenLesen())) return true
    try {
      await api('/push/token', 'DELETE', { token })
      await loeschen(PUSH_TOKEN)
      return true
    } catch {
      return false
    }
  })
