import { useEffect, useSyncExternalStore } from 'react'
import { PixelRatio } from 'react-native'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { apiOder } from '@/shell/daten/apiOder'
import { hoererkreis } from '@/shell/daten/hoererkreis'
import { DUNKEL, F } from '@/shell/thema'

/** Streets, or pictures from the air: one choice for every map of the app. */
type Ebene = 'karte' | 'satellit'

const INFO: Record<Ebene, string> = { karte: '/karte/kachel/info', satellit: '/karte/satellit/info' }

/** A tile of the layer, in the theme of the moment and as fine as the screen. */
export function kachelWeg(ebene: Ebene, z: number, x: number, y: number): string {
  const fein = PixelRatio.get() > 1 ? 'fein=1&' : ''
  if (ebene === 'satellit') return `/karte/satellit/${z}/${x}/${y}.jpg?${fein}`
  return `/karte/kachel/${z}/${x}/${y}.png?${fein}${F.nacht === DUNKEL.nacht ? 'dunkel=1' : ''}`
}

const SCHLUESSEL = 'velun_karte_ebene'

let ebene: Ebene | undefined
const { hoeren, melden } = hoererkreis()

async function ebeneLesen(): Promise<void> {
  const gemerkt = await lesen(SCHLUESSEL).catch(() => null)
  // Chosen meanwhile.
  if (ebene) return
  ebene = gemerkt === 'satellit' ? 'satellit' : 'karte'
  melden()
}

export function ebeneSetzen(neu: Ebene): void {
  ebene = neu
  melden()
  schreiben(SCHLUESSEL, neu).catch(() => undefined)
}

/** Whom each layer's pictures are from, once the back end has said so; null where it names nobody. */
const nennungen: Partial<Record<Ebene, string | null>> = {}

async function nennungLaden(von: Ebene): Promise<void> {
  if (nennungen[von] !== undefined) return
  const { namensnennung } = await apiOder<{ namensnennung?: string }>(INFO[von], async () => ({}))
  nennungen[von] = namensnennung ?? null
  melden()
}

/** Over the pictures from the air lie the names of the streets' map. */
function nennungVon(ebene: Ebene, strassen: string): string {
  const { karte, satellit } = nennungen
  const luft = ebene === 'satellit' && (satellit === null ? '© swisstopo' : satellit)
  return [...new Set([luft, karte === null ? strassen : karte])].filter(Boolean).join(' · ')
}

/** The layer of every map, and whom its makers want named: `strassen` where the back end doesn't say. */
export function useEbene(strassen = '© OpenStreetMap'): { ebene: Ebene; nennung: string } {
  const jetzt = useSyncExternalStore(hoeren, () => ebene) ?? 'karte'
  const nennung = useSyncExternalStore(hoeren, () => nennungVon(jetzt, strassen))
  useEffect(() => {
    if (!ebene) ebeneLesen()
  }, [])
  useEffect(() => {
    // Without a line there is no picture to name anybody for; the next map asks again.
    for (const von of new Set<Ebene>(['karte', jetzt])) nennungLaden(von).catch(() => undefined)
  }, [jetzt])
  return { ebene: jetzt, nennung }
}
