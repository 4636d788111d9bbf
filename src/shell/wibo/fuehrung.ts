import { lesen, loeschen, schreiben } from '@/platform/speicher'
import { abfragen } from '../daten/abfragen'
import { api } from '../daten/api'
import { nacheinander } from '../daten/nacheinander'
import { pfad } from '../daten/pfad'
import { GEMERKT } from './gemerkt'
import { FLUESSE, type Fluss, type WiboStand, type WiboWeiter } from './typen'
import { laufend, type WiboLink } from './useWibo'

/** How far somebody without an account has come. */
interface Gemerkt {
  fluss: Fluss
  /** The promoter's code. */
  p: string
  schritt: string
  aus: boolean
}

/** The guide of a link, of the phone or of the account, which takes over what the phone has kept. */
export async function laden(token: string, link?: WiboLink): Promise<WiboStand | null> {
  const gemerkt = await mitLink(await lokalLesen(), link)
  if (!token) {
    if (!gemerkt) return null
    const { p, fluss, schritt, aus } = gemerkt
    const stand = await api<WiboStand>(pfad`/wibo/start?p=${p}&wibo=${fluss}`)
    return stand.an ? { ...stand, schritt, ausgeblendet: aus } : null
  }
  let stand = await api<WiboStand>('/wibo/stand')
  if (stand.an && !stand.fluss && gemerkt) {
    const { fluss, schritt, aus } = gemerkt
    await api('/wibo/stand', 'POST', { fluss, schritt: schritt || null, ausgeblendet: aus })
    stand = await api<WiboStand>('/wibo/stand')
  }
  const meiner = laufend(stand)
  if (meiner) await lokalSchreiben(null)
  return meiner
}

async function mitLink(bisher: Gemerkt | null, { fluss = '', p = '' }: WiboLink = {}) {
  const neuer = FLUESSE.find((einer) => einer === fluss.toLowerCase())
  if (!neuer) return bisher
  const schritt = bisher?.fluss === neuer ? bisher.schritt : ''
  const gemerkt = { fluss: neuer, p: (p || bisher?.p || '').toUpperCase(), schritt, aus: false }
  await lokalSchreiben(gemerkt)
  return gemerkt
}

/** Goes on at once on every screen, and keeps it: for the account, or on the phone of who has none. */
export async function weiter(ort: readonly unknown[], neu: WiboWeiter & { schritt: string }): Promise<void> {
  const [token] = ort
  // First in the row: a load that begins from now on finds it saved, and those before are dropped.
  const gespeichert = nacheinander('wibo', () => (token ? api('/wibo/stand', 'POST', neu) : merken(neu)))
  await abfragen.cancelQueries({ queryKey: ort })
  abfragen.setQueryData<WiboStand | null>(ort, (alt) => alt && (neu.fertig ? null : { ...alt, ...neu }))
  await gespeichert.catch(() => undefined)
}

async function merken({ schritt, ausgeblendet, fertig }: WiboWeiter & { schritt: string }) {
  const bisher = await lokalLesen()
  if (!bisher || fertig) return lokalSchreiben(null)
  return lokalSchreiben({ ...bisher, schritt, aus: ausgeblendet ?? bisher.aus })
}

async function lokalLesen(): Promise<Gemerkt | null> {
  try {
    const gemerkt: Partial<Gemerkt> | null = JSON.parse((await lesen(GEMERKT)) ?? 'null')
    return gemerkt?.fluss ? { p: '', schritt: '', aus: false, ...gemerkt, fluss: gemerkt.fluss } : null
  } catch {
    return null
  }
}

const lokalSchreiben = (neu: Gemerkt | null): Promise<void> =>
  (neu ? schreiben(GEMERKT, JSON.stringify(neu)) : loeschen(GEMERKT)).catch(() => undefined)
