import { fingerabdruckDa, fingerabdruckPruefen, sperrePruefen } from '@/platform/geraet/fingerabdruck'
import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { t } from '@/shell/texte'
import { GERAET } from '../geraet/geraet'
import type { Angemeldet, Geraeteschluessel } from '../typen'

const SCHLUESSEL = 'velun_geraet_schluessel'
const ID = 'velun_geraet_id'
const HIER = { geraet: GERAET.device_label }

const abbrechen = () => t('g.abbrechen', 'Abbrechen')
const pruefen = () =>
  fingerabdruckPruefen(t('app.bio_login', 'Mit Fingerabdruck / Gesicht anmelden'), abbrechen())

/** Whether the phone knows a finger or a face. */
export const verfuegbar = (): Promise<boolean> => fingerabdruckDa().catch(() => false)

/** Whether this phone holds a key, whosever it is. */
export const eingeschaltet = async (): Promise<boolean> => Boolean(await lesen(SCHLUESSEL).catch(() => null))

/** The id of the key that this phone holds, by which its account knows it. */
export const schluesselId = (): Promise<string | null> => lesen(ID).catch(() => null)

export async function einschalten(): Promise<void> {
  if (!(await verfuegbar())) {
    throw new Error(
      t('app.bio_fehlt', 'Dieses Handy hat keinen Fingerabdruck / keine Gesichtserkennung eingerichtet.'),
    )
  }
  if (!(await pruefen())) throw new Error(t('g.abgebrochen', 'Abgebrochen.'))
  const { schluessel, id } = await api<Geraeteschluessel>('/me/geraet-schluessel', 'POST', HIER)
  await schreiben(SCHLUESSEL, schluessel)
  await schreiben(ID, id)
}

export async function ausschalten(): Promise<void> {
  const id = await schluesselId()
  // Out of reach, the phone forgets the key all the same.
  if (id) await api(pfad`/me/geraet-schluessel/${id}`, 'DELETE').catch(() => undefined)
  await vergessen()
}

/** Signs in with the key of this phone; no token when there is none, or the member thought better of it. */
export async function anmelden(): Promise<string | undefined> {
  const schluessel = await lesen(SCHLUESSEL)
  if (!schluessel || !(await pruefen())) return undefined
  try {
    return (await api<Angemeldet>('/auth/geraet-login', 'POST', { schluessel, ...HIER })).token
  } catch (grund) {
    if (grund instanceof ApiFehler && grund.status === 403) await vergessen()
    throw grund
  }
}

/** Whether the member has just proved that the phone is theirs, before something that not everybody may do. */
export async function tatBestaetigen(text: string): Promise<boolean> {
  const frage = (await verfuegbar()) ? fingerabdruckPruefen : sperrePruefen
  return frage(text, abbrechen()).catch(() => false)
}

const vergessen = async () => void (await Promise.all([loeschen(SCHLUESSEL), loeschen(ID)]))
