import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { api } from '../daten/api'
import { nacheinander } from '../daten/senden/nacheinander'
import { voruebergehend } from '../daten/voruebergehend'

/** Under this the device keeps the name by which the push service reaches it. */
export const PUSH_TOKEN = 'velun_push_token'

const OFFEN = 'velun_abmeldungen'

/**
 * What the back end has yet to hear of sign-outs, in this order: where an account's messages must not go any more, then
 * that the sign-in is over. It takes both by that sign-in alone, so the device keeps its token until then.
 */
interface Offen {
  token: string
  push?: string
}

const offene = async (): Promise<Offen[]> => JSON.parse((await lesen(OFFEN).catch(() => null)) ?? '[]')

const aendern = (neu: (alle: Offen[]) => Offen[]): Promise<void> =>
  nacheinander(OFFEN, async () => {
    const alle = neu(await offene())
    await (alle.length ? schreiben(OFFEN, JSON.stringify(alle)) : loeschen(OFFEN))
  })

/** The member signs out with this token. Waits for no connection: `abmeldungenMelden` tells the back end. */
export async function abmeldungMerken(token: string): Promise<void> {
  const push = await lesen(PUSH_TOKEN).catch(() => null)
  const diese: Offen[] = [...(push ? [{ token, push }] : []), { token }]
  // On a full device it has this one try.
  await aendern((alle) => [...alle, ...diese]).catch(() => void melden(diese))
  await loeschen(PUSH_TOKEN).catch(() => undefined)
}

/** Answers whether the back end has heard of all sign-outs. */
export const abmeldungenMelden = (): Promise<boolean> =>
  nacheinander(PUSH_TOKEN, async () => melden(await offene()))

/** Tells the back end where it reaches the account that is signed in now. An earlier one no longer hears there. */
export const pushTokenAnmelden = (push: string, geraet: object): Promise<void> =>
  nacheinander(PUSH_TOKEN, async () => {
    await melden(await offene())
    await api('/me/push/token', 'POST', { token: push, ...geraet })
    // Told now, it would take the device from the new account.
    await aendern((alle) => alle.filter((eine) => eine.push !== push)).catch(() => undefined)
    await schreiben(PUSH_TOKEN, push).catch(() => undefined)
  })

async function melden(offen: Offen[]): Promise<boolean> {
  for (const { token, push } of offen) {
    try {
      await (push
        ? api('/me/push/token', 'DELETE', { token: push }, { token })
        : api('/auth/logout', 'POST', undefined, { token }))
    } catch (grund) {
      // Refused for good, the sign-in is over already.
      if (voruebergehend(grund)) return false
    }
    await aendern((alle) => alle.filter((eine) => eine.token !== token || eine.push !== push)).catch(
      () => undefined,
    )
  }
  return true
}
