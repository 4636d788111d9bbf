import { referrer } from '@/platform/installation'
import { ablageHatText, ablageLesen, ablageSchreiben } from '@/platform/speicher/ablage'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { merkenFallsLeer, tippgeberLesen } from '../tippgeber'
import type { Einladung } from '../typen'
import { markeLesen, referrerLesen } from './fund'

const ERSTSTART = 'velun_erststart_einladung'

/** What the person is asked on the way. */
interface Rueckfragen {
  /** May the clipboard be read? */
  ablageErlauben: () => Promise<boolean>
  /** The inviter's first name; empty when nobody has the code. */
  vorname: (einladung: Einladung) => Promise<string>
  /** Was it this person? */
  bestaetigen: (name: string) => Promise<boolean>
}

type Ergebnis = 'schon' | 'link' | 'referrer' | 'ablage' | 'keiner'

/** Looks once, on the first start, for the invitation that led to the installation. */
export async function tippgeberNachInstallation(rueckfragen: Rueckfragen, system: string): Promise<Ergebnis> {
  if (!(await istErsterStart())) return 'schon'
  if (await tippgeberLesen()) return 'link'
  if (system === 'android' && (await ausReferrer())) return 'referrer'
  return ausAblage(rueckfragen).catch((fehler) => {
    console.warn('[einladung] Ablage', fehler.message)
    return 'keiner'
  })
}

async function istErsterStart(): Promise<boolean> {
  try {
    if ((await lesen(ERSTSTART)) !== null) return false
    await schreiben(ERSTSTART, String(Date.now()))
    return true
  } catch {
    // Without a mark the question would come back with every start.
    return false
  }
}

async function ausReferrer(): Promise<boolean> {
  try {
    const einladung = referrerLesen(await referrer())
    return einladung !== null && (await merkenFallsLeer(einladung))
  } catch (fehler) {
    console.warn('[einladung] Referrer', (fehler as Error).message)
    return false
  }
}

async function ausAblage({ ablageErlauben, vorname, bestaetigen }: Rueckfragen): Promise<Ergebnis> {
  if (!(await ablageHatText()) || !(await ablageErlauben())) return 'keiner'
  const einladung = markeLesen(await ablageLesen())
  const name = einladung && (await vorname(einladung))
  if (!name || !(await bestaetigen(name))) return 'keiner'
  await ablageSchreiben('').catch(() => undefined)
  return (await merkenFallsLeer(einladung)) ? 'ablage' : 'link'
}
