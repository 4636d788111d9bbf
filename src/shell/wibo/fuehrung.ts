import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { abfragen } from '../daten/abfragen'
import { api } from '../daten/api'
import { mitLeerem } from '../daten/mitLeerem'
import { pfad } from '../daten/pfad'
import { nacheinander } from '../daten/senden/nacheinander'
import { pimoFigurAus } from './figur'
import { FLUESSE, type Fluss, type WiboStand, type WiboWeiter } from './typen'
import { GEMERKT, type WiboLink } from './useWibo'

/** How far somebody without an account has come. */
interface Gemerkt {
  fluss: Fluss
  /** The promoter's code. */
  p: string
  schritt: string
  aus: boolean
}

/** The guide of the account, which takes over what the phone has kept; without one, that of a link or of the phone. */
export async function laden(amKonto: WiboStand | undefined, link?: WiboLink): Promise<WiboStand | null> {
  if (amKonto?.nutzer && (await pimoFigurAus(amKonto.nutzer))) return null
  const gemerkt = await mitLink(await lokalLesen(), link)
  const stand = await (amKonto ? uebernommen(amKonto, gemerkt) : gemerkt && ohneKonto(gemerkt))
  if (!stand?.an || !stand.fluss || stand.fertig || stand.mini_aus) return null
  if (amKonto) await lokalSchreiben(null)
  await alterPlatzWeg(stand)
  return mitLeerem(stand, { schritte: [] })
}

async function ohneKonto({ p, fluss, schritt, aus }: Gemerkt): Promise<WiboStand> {
  const stand = await api<WiboStand>(pfad`/wibo/start?p=${p}&wibo=${fluss}`)
  return { ...stand, schritt, ausgeblendet: aus }
}

async function uebernommen(stand: WiboStand, gemerkt: Gemerkt | null): Promise<WiboStand> {
  if (!stand.an || stand.fluss || !gemerkt) return stand
  const { fluss, schritt, aus } = gemerkt
  await api('/wibo/stand', 'POST', { fluss, schritt: schritt || null, ausgeblendet: aus })
  return api<WiboStand>('/wibo/stand')
}

/** Earlier versions kept where on the screen Pimo stood. */
const alterPlatzWeg = ({ nutzer = 'gast' }: WiboStand): Promise<void> =>
  loeschen(`velun_wibo_platz_${String(nutzer).replace(/[^\w.-]/g, '')}`).catch(() => undefined)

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
