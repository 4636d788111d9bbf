import { beiSicht } from '@/platform/sichtbar'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { voruebergehend } from '@/shell/daten/voruebergehend'
import { t } from '@/shell/texte'
import type { GeraetAnfrage, GeraetStand, GeraetWartet } from '../typen'
import { GERAET } from './geraet'

const PAUSE_MS = 6500
const PAUSE_NACH_FEHLER_MS = 9000
const GUELTIG_S = 300

export type Zugang = Omit<GeraetAnfrage, 'device_label' | 'vorige'>

interface Melden {
  /** How it stands while this device waits; empty once it doesn't any more. */
  zeile: (text: string) => void
  fehler: (text: string) => void
  /** Called once at most. */
  token: (token: string) => void
}

export const wartetText = () => t('gaf.wartet', 'Wartet auf dein Ja …')

/** Whoever begins anew is the same person: a question that still shows on their other device goes for both. */
let vorige: string | undefined

/** Asks the member's other device to let this one in, and waits for its yes or for the code that it shows. */
export function aufJaWarten(zugang: Zugang, melden: Melden) {
  let anfrage = ''
  let frist = 0
  let vorbei = false
  let laeuft = false
  let uhr: ReturnType<typeof setTimeout> | undefined

  const planen = (ms: number) => {
    clearTimeout(uhr)
    if (!vorbei) uhr = setTimeout(runde, ms)
  }

  function stoppen() {
    vorbei = true
    clearTimeout(uhr)
    ende()
  }

  /** The person goes another way: nobody should say yes to this one any more. */
  function abbrechen() {
    if (vorbei) return
    stoppen()
    if (anfrage) zurueckziehen(anfrage)
  }

  function scheitern(grund: string) {
    stoppen()
    melden.zeile('')
    melden.fehler(grund)
  }

  /** Whether this was the end. Code and question go side by side: only the first answer counts. */
  function abschliessen({ stand, token }: GeraetStand): boolean {
    if (vorbei) return true
    if (stand === 'angemeldet' && token) {
      stoppen()
      melden.token(token)
    } else if (stand === 'abgelehnt') {
      scheitern(
        t(
          'gaf.abgelehnt_neu',
          'Auf deinem anderen Gerät wurde «Nein» getippt — diese Anmeldung ist abgebrochen.',
        ),
      )
    } else if (stand === 'abgelaufen') {
      scheitern(t('wa.abgelaufen', 'Die Zeit ist abgelaufen — bitte nochmals beginnen.'))
    }
    return vorbei
  }

  async function runde() {
    if (vorbei || laeuft || !anfrage) return
    laeuft = true
    const abgelaufen = { stand: 'abgelaufen' } as const
    try {
      const antwort = await api<GeraetStand>('/auth/geraet-anfrage/stand', 'POST', { anfrage, ...GERAET })
      if (abschliessen(antwort.stand === 'offen' && Date.now() > frist ? abgelaufen : antwort)) return
      melden.zeile(wartetText())
      planen(PAUSE_MS)
    } catch (grund) {
      if (vorbei) return
      if (Date.now() > frist) abschliessen(abgelaufen)
      else if (voruebergehend(grund)) {
        melden.zeile(t('gaf.wartet_wieder', 'Verbindung stockt — wir warten weiter auf dein Ja …'))
        planen(PAUSE_NACH_FEHLER_MS)
      } else scheitern((grund as Error).message)
    } finally {
      laeuft = false
    }
  }

  async function code(sechs: string) {
    if (vorbei || !anfrage) return
    melden.fehler('')
    try {
      const beweis = { anfrage, code: sechs, ...GERAET }
      abschliessen(await api<GeraetStand>('/auth/geraet-anfrage/code', 'POST', beweis))
    } catch (grund) {
      if (vorbei) return
      if (zuOft(grund)) scheitern((grund as Error).message)
      else melden.fehler((grund as Error).message)
    }
  }

  const ende = beiSicht((da) => {
    if (!da) return
    clearTimeout(uhr)
    runde()
  })

  api<GeraetWartet>('/auth/geraet-anfrage', 'POST', { ...zugang, ...GERAET, vorige }).then(
    (antwort) => {
      vorige = antwort.anfrage
      if (vorbei) return zurueckziehen(antwort.anfrage)
      anfrage = antwort.anfrage
      frist = Date.now() + (antwort.gueltig_s ?? GUELTIG_S) * 1000
      planen(PAUSE_MS)
    },
    (grund: Error) => vorbei || scheitern(grund.message),
  )

  return { code, abbrechen }
}

/** Not every back end takes it; there the request runs out by itself. */
const zurueckziehen = (anfrage: string) =>
  void api('/auth/geraet-anfrage/zurueck', 'POST', { anfrage }).catch(() => undefined)

/** No more guesses, unlike a mere crowd. The word stands in the German message alone. */
const zuOft = (grund: unknown): boolean =>
  grund instanceof ApiFehler &&
  grund.status === 429 &&
  (grund.details === 'versuche' || grund.message.includes('Versuche'))
