import { lesen, loeschen, schreiben } from '@/platform/speicher/speicher'
import { neuerName } from '@/shell/daten/senden/neuerName'
import { sha256Hex } from '@/shell/konto/sha256'
import { laufzeit } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'

/** What the device keeps of a PIN, and how often in a row another was typed. */
interface Pinsatz {
  salz: string
  hash: string
  falsch?: number
  /** Until then it takes no other one. */
  bis?: number
}

const FREI = 5
const ERSTE_MS = 30_000
const LAENGSTE_MS = 60 * 60_000

/** So long the next try waits after so many wrong ones. */
export const wartezeit = (falsch: number): number =>
  falsch < FREI ? 0 : Math.min(LAENGSTE_MS, ERSTE_MS * 2 ** (falsch - FREI))

/** Each account has its own: whoever signs in next on this device never meets it. */
const ort = (konto: string) => `velun_mb_pin.${konto}`

const summe = (salz: string, pin: string) => sha256Hex(`${salz}:${pin}`)

async function satzVon(konto: string): Promise<Pinsatz | undefined> {
  const text = await lesen(ort(konto))
  return text ? JSON.parse(text) : undefined
}

const merken = (konto: string, satz: Pinsatz) => schreiben(ort(konto), JSON.stringify(satz))

/** Whether this device has a PIN for the account; one that can't be read is there. */
export const pinDa = (konto: string): Promise<boolean> => lesen(ort(konto)).then(Boolean, () => true)

export const pinVergessen = (konto: string): Promise<void> => loeschen(ort(konto))

/** Opens with the PIN, or with the first one that is set here. Anything else throws what the member hears. */
export async function pinPruefen(konto: string, pin: string, nun = Date.now()): Promise<void> {
  if (!/^\d{4,8}$/.test(pin)) throw new Error(t('sg.pin_format', 'Bitte 4 bis 8 Ziffern.'))
  const satz = await satzVon(konto)
  if (!satz) {
    const salz = neuerName()
    return merken(konto, { salz, hash: summe(salz, pin) })
  }
  const { salz, hash, falsch = 0, bis = 0 } = satz
  // A clock set back makes nobody wait longer.
  const noch = Math.min(bis - nun, wartezeit(falsch))
  if (noch > 0) throw new Error(spaeter(noch))
  const stimmt = summe(salz, pin) === hash
  if (stimmt) return falsch ? merken(konto, { salz, hash }) : undefined
  const danach = wartezeit(falsch + 1)
  await merken(konto, { salz, hash, falsch: falsch + 1, bis: nun + danach })
  const worte = t('sg.pin_falsch', 'Falsche PIN.')
  throw new Error(danach ? `${worte} ${spaeter(danach)}` : worte)
}

const spaeter = (ms: number) =>
  t('sg.pin_warten', 'Der nächste Versuch geht in {zeit} Minuten.', { zeit: laufzeit(ms / 1000) })
