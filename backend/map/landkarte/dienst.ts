import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { QUELLE } from './formen'

/** Whom the map with the streets is from. */
export const nennung = (): string =>
  process.env.KACHELN ? (process.env.KACHELN_NENNUNG ?? '© OpenStreetMap') : QUELLE

const GEDULD_MS = 10_000

/** A tile of the service that `KACHELN` names, "https://…/{z}/{x}/{y}.png". It learns nothing of who looks. */
export async function vomDienst(dienst: string, z: number, x: number, y: number): Promise<Uint8Array> {
  const adresse = dienst.replace('{z}', `${z}`).replace('{x}', `${x}`).replace('{y}', `${y}`)
  const antwort = await fetch(adresse, { signal: AbortSignal.timeout(GEDULD_MS) }).catch(() => undefined)
  if (antwort?.ok) return new Uint8Array(await antwort.arrayBuffer())
  throw new Abweisung(502, t('abw.kachel_fehlt', 'Dieses Stück der Karte fehlt gerade.'))
}
