import {
  allein,
  anderswoVerwahrt,
  type Verwahrt,
  verwahren,
  verwahrteDatei,
  verwahrteTexte,
} from '@/platform/speicher/verwahrung'
import { ApiFehler } from '../daten/ApiFehler'
import { hoererkreis } from '../daten/hoererkreis'
import { kontofach } from '../konto/kontofach'
import type { Auftrag, Eintrag, Versuch, Wartend } from './auftrag'
import { fraglichText } from './haengt'
import { type Auskunft, klaeren } from './klaeren'

/** The pauses between the tries on a dead line; the last one repeats. */
const PAUSEN_MS = [1000, 2000, 4000, 8000, 15_000, 30_000]

/** So often the back end may fail at an entry before the ones behind it have their turn. */
const FEHLVERSUCHE = 6

/** So long what has arrived stands in for what no screen has loaded. */
const NACHHALL_MS = 60_000

/** Refusals that pass: too slow, too early, too much at once. */
const VORLAEUFIG = [408, 425, 429]

/** Nearly all of a file had left by then: the rest may have as well, with nobody to tell. */
const FAST_GANZ = 0.9

interface Post extends Auskunft {
  schicken: (eintrag: Eintrag, versuch: Versuch) => Promise<unknown>
}
type Empfaenger = (eintrag: Eintrag, antwort: unknown) => void

/**
 * What members send waits here, kept on the device, until the back end has it. It belongs to the account that wrote
 * it: only its token takes it along.
 */
export function neuerAusgang(post: Post) {
  const { hoeren, melden } = hoererkreis()
  const empfaenger = new Set<Empfaenger>()
  let token = ''
  /** Where the device keeps what the account wrote. It stays when the account gets another token. */
  let fach = ''
  let alle: readonly Wartend[] = []
  let geladen: Promise<void> = Promise.resolve()
  /** Ends with each account's turn. */
  let pausen = new Map<string, ReturnType<typeof setTimeout>>()
  const laufende = new Set<string>()
  /** Ends the try that is running, by its entry. */
  const abbrueche = new Map<string, AbortController>()
  /** Until then the device does not keep the entry yet. */
  const sicherungen = new Map<string, Promise<boolean>>()
  /** A late look into the store must not bring them back. */
  const erledigt = new Set<string>()

  const ort = (id: string, von = fach) => `${von}ausgang/${id}`
  const inhalt = (id: string, von = fach) => `${von}dateien/${id}`

  function setzen(neu: readonly Wartend[]) {
    alle = neu
    melden()
  }
  const aendern = (id: string, neu: Partial<Wartend>) =>
    setzen(alle.map((einer) => (einer.id === id ? { ...einer, ...neu } : einer)))
  const entfernen = (id: string) => {
    if (alle.some((einer) => einer.id === id)) setzen(alle.filter((einer) => einer.id !== id))
  }

  /** From now on this account's entries leave; without a token none does. */
  function fuer(neu: string): Promise<void> {
    token = neu
    const neues = neu && kontofach(neu)
    if (neues === fach) return geladen
    fach = neues
    for (const uhr of pausen.values()) clearTimeout(uhr)
    pausen = new Map()
    setzen([])
    geladen = nachsehen()
    return geladen
  }

  /** Takes over what the device keeps: from an earlier run, or from another window. */
  async function nachsehen(): Promise<void> {
    const meins = fach
    if (!meins) return
    // What comes meanwhile may be missing there.
    const gehalten = new Set(alle.map(({ id }) => id).filter((id) => !sicherungen.has(id)))
    const texte = await verwahrteTexte(ort('', meins)).catch(() => undefined)
    if (!texte) return
    const dort = new Map<string, Eintrag>()
    for (const text of texte.values()) {
      const eintrag: Eintrag = JSON.parse(text)
      const { id, ruf } = eintrag
      if (ruf.datei && !alle.some((einer) => einer.id === id)) {
        const uri = await verwahrteDatei(inhalt(id, meins))
        eintrag.ruf = { ...ruf, datei: { ...ruf.datei, uri: uri ?? '' } }
      }
      dort.set(id, eintrag)
    }
    if (meins !== fach) return
    const bekannte = alle.flatMap((einer) => {
      const { id, fehler, angekommen, mitAntwort } = einer
      if (!gehalten.has(id) || (angekommen && !mitAntwort)) return einer
      const jetzt = dort.get(id)
      // Another window has sent it, and perhaps has shown its reply.
      if (mitAntwort && !jetzt) return []
      if (jetzt?.angekommen) return angekommen ? einer : { ...einer, ...jetzt, laeuft: false }
      if (jetzt)
        return jetzt.fehler === fehler ? einer : { ...einer, fehler: jetzt.fehler, fraglich: jetzt.fraglich }
      // Another window has sent it, or given it up.
      return fehler ? [] : { ...einer, angekommen: true }
    })
    const neue = [...dort.values()].filter(
      ({ id }) => !erledigt.has(id) && !alle.some((einer) => einer.id === id),
    )
    setzen([...bekannte, ...neue].sort((a, b) => a.am - b.am || a.id.localeCompare(b.id)))
    los()
  }

  const halten = (eintrag: Eintrag): string => {
    // What is known of a single try does not last.
    const { versuche, grund, laeuft, anteil, ...bleibt }: Wartend = eintrag
    return JSON.stringify(bleibt)
  }

  /**
   * Sends it as soon as the line and its row allow. It shows at once; the answer tells that the device keeps it.
   * `mit` is kept or removed in the same step, such as the draft that it was.
   */
  function dazu(auftrag: Auftrag, mit: Record<string, Verwahrt> = {}): Promise<boolean> {
    const am = Math.max(Date.now(), (alle.at(-1)?.am ?? 0) + 1)
    const eintrag: Eintrag = { ...auftrag, am }
    const { id, ruf } = eintrag
    const sicherung = sichern(
      id,
      verwahren({
        ...(ruf.datei && { [inhalt(id)]: ruf.datei }),
        [ort(id)]: halten(eintrag),
        // Last: a full device must not lose the draft with the message.
        ...mit,
      }),
    )
    setzen([...alle, eintrag])
    los()
    return sicherung
  }

  /** The next try waits for it, as it looks there first. */
  function sichern(id: string, verwahrt: Promise<void>): Promise<boolean> {
    const sicherung = verwahrt.then(
      () => true,
      // A full device or a private window: it goes without a net.
      () => false,
    )
    sicherungen.set(id, sicherung)
    sicherung.then((gehalten) => {
      if (gehalten && sicherungen.get(id) === sicherung) sicherungen.delete(id)
    })
    return sicherung
  }

  const erster = (spur: string): Wartend | undefined =>
    alle.find((einer) => spurVon(einer) === spur && !einer.fehler && !einer.angekommen)

  function los(): void {
    for (const spur of new Set(alle.map(spurVon))) abarbeiten(spur)
  }

  async function abarbeiten(spur: string): Promise<void> {
    const meins = fach
    const lauf = `${meins}${spur}`
    if (laufende.has(lauf)) return
    laufende.add(lauf)
    while (meins === fach && erster(spur) && !pausen.has(spur)) {
      await allein(lauf, () => versuchen(spur, meins))
    }
    laufende.delete(lauf)
  }

  async function versuchen(spur: string, meins: string): Promise<void> {
    const vorne = meins === fach && erster(spur)
    if (!vorne) return
    const { id, versuche = 0 } = vorne
    // Another window may have sent it while this one waited for its turn.
    const gehalten = await (sicherungen.get(id) ?? true)
    const dort = gehalten && (await verwahrteTexte(ort(id, meins)).catch(() => undefined))
    if (meins !== fach || !alle.includes(vorne)) return
    const [schon] = dort ? dort.values() : []
    if (dort && !schon) return vorne.mitAntwort ? entfernen(id) : ankommen(id)
    const { angekommen, antwort, fraglich, fundort }: Eintrag = schon ? JSON.parse(schon) : vorne
    if (angekommen) return aendern(id, { angekommen, antwort, laeuft: false })
    aendern(id, { laeuft: true, anteil: 0, fraglich, fundort })
    const abbruch = new AbortController()
    abbrueche.set(id, abbruch)
    let geht = false
    try {
      const { da, unklar, ...stand } = await klaeren({ ...vorne, fraglich, fundort }, token, post)
      if (meins !== fach || erledigt.has(id)) return
      if (unklar) return void merken(id, { fehler: fraglichText(), versuche: 0, laeuft: false })
      const neu = stand.fraglich !== fraglich || stand.fundort !== fundort
      if (!da && neu) await merken(id, stand)
      const eintrag = alle.find((einer) => einer.id === id)
      if (meins !== fach || !eintrag) return
      geht = !da
      const versuch = { token, abbruch, fortschritt: (anteil: number) => aendern(id, { anteil }) }
      const neue = da ?? (await post.schicken(eintrag, versuch))
      if (eintrag.mitAntwort) await aufheben({ ...eintrag, antwort: neue }, meins)
      else await vergessen(id, meins)
      if (meins !== fach) return
      if (eintrag.mitAntwort) aendern(id, { laeuft: false, angekommen: true, antwort: neue })
      else ankommen(id)
      unterscheiden(eintrag)
      for (const einer of empfaenger) einer(eintrag, neue)
    } catch (grund) {
      if (meins !== fach || erledigt.has(id)) return
      const gesagt = grund instanceof ApiFehler && grund.status > 0 ? grund.message : undefined
      const jetzt = alle.find((einer) => einer.id === id)
      aendern(id, { laeuft: false, versuche: versuche + 1, grund: gesagt })
      if (geht && jetzt?.fraglich && istNichtDa(grund, jetzt.anteil)) await merken(id, { fraglich: false })
      if (endgueltig(grund, versuche + 1)) ablehnen(id, (grund as Error).message)
      // All of it has left: perhaps somebody still looks at it.
      else pausieren(spur, jetzt?.anteil === 1 ? PAUSEN_MS.length : versuche)
    } finally {
      abbrueche.delete(id)
    }
  }

  function ankommen(id: string) {
    aendern(id, { laeuft: false, angekommen: true })
    setTimeout(entfernen, NACHHALL_MS, id)
  }

  const ablehnen = (id: string, fehler: string | undefined) => void merken(id, { fehler, versuche: 0 })

  /** Also on the device. */
  async function merken(id: string, neu: Partial<Wartend>): Promise<void> {
    aendern(id, neu)
    const eintrag = alle.find((einer) => einer.id === id)
    if (eintrag) await sichern(id, verwahren({ [ort(id)]: halten(eintrag) }))
  }

  /** Its record must not pass for that of another which is just like it. */
  function unterscheiden({ id, fraglich, fundort }: Eintrag) {
    if (!fraglich || !fundort) return
    const { frueher, ...ort } = fundort
    for (const { id: andere, fundort: dort } of alle) {
      if (andere === id || !dort?.frueher || dort.weg !== ort.weg) continue
      if (JSON.stringify(dort.wie) === JSON.stringify(ort.wie)) merken(andere, { fundort: ort })
    }
  }

  function pausieren(spur: string, versuche: number) {
    const weiter = () => {
      pausen.delete(spur)
      abarbeiten(spur)
    }
    pausen.set(spur, setTimeout(weiter, PAUSEN_MS[versuche] ?? PAUSEN_MS.at(-1)))
  }

  async function vergessen(id: string, von = fach): Promise<void> {
    erledigt.add(id)
    // A large file may still be on its way into the store, and would stay there.
    if (sicherungen.has(id)) await sicherungen.get(id)
    sicherungen.delete(id)
    await verwahren({ [ort(id, von)]: null, [inhalt(id, von)]: null }).catch(() => undefined)
  }

  /** Keeps the reply, and no longer the file, unless that may be asked for again. */
  async function aufheben(eintrag: Eintrag, von: string): Promise<void> {
    const { id, mitDatei } = eintrag
    await sicherungen.get(id)
    if (erledigt.has(id)) return
    const text = halten({ ...eintrag, angekommen: true })
    const ohne = mitDatei ? {} : { [inhalt(id, von)]: null }
    await verwahren({ [ort(id, von)]: text, ...ohne }).catch(() => undefined)
  }

  /** What was for one row goes on in another, as when its chat gets a new id. */
  function umleiten(von: string, nach: string) {
    setzen(alle.map((einer) => (einer.reihe === von ? { ...einer, reihe: nach } : einer)))
    const offene = alle.filter((einer) => einer.reihe === nach && !einer.angekommen)
    verwahren(Object.fromEntries(offene.map((einer) => [ort(einer.id), halten(einer)]))).catch(
      () => undefined,
    )
    los()
  }

  /** The line is back: what waits for the end of a pause goes on now. */
  function wecken() {
    for (const uhr of pausen.values()) clearTimeout(uhr)
    pausen.clear()
    los()
  }

  function nochmal(id: string) {
    // Where we can't look, the member has.
    const fraglich = alle.some((einer) => einer.id === id && einer.fraglich && einer.fundort)
    merken(id, { angekommen: undefined, antwort: undefined, fehler: undefined, versuche: 0, fraglich })
    wecken()
  }

  anderswoVerwahrt((schluessel) => {
    if (fach && schluessel.startsWith(ort(''))) nachsehen()
  })

  return {
    hoeren,
    /** All that has not arrived yet, oldest first; another object after each change. */
    alle: () => alle,
    /** What the device has kept from before is there. */
    geladen: () => geladen,
    fuer,
    dazu,
    wecken,
    umleiten,
    nochmal,
    /** The same entry, as the member has changed it, tries again. */
    geaendert(id: string, neu: Pick<Auftrag, 'ruf' | 'bild' | 'fundort'>) {
      aendern(id, neu)
      nochmal(id)
    },
    /** What has not left whole by now never arrives; the next of its row leaves at once. */
    verwerfen(id: string) {
      vergessen(id)
      entfernen(id)
      abbrueche.get(id)?.abort()
      wecken()
    },
    /** What has arrived shows where it belongs, and needs no one to stand in for it. */
    gezeigt(id: string) {
      if (alle.some((einer) => einer.id === id && einer.mitAntwort)) vergessen(id)
      entfernen(id)
    },
    /** Hears the reply to each entry that arrives, until the answer is called. */
    beiAnkunft(einer: Empfaenger) {
      empfaenger.add(einer)
      return () => void empfaenger.delete(einer)
    },
  }
}

/** Files keep their order, and so do words, which don't wait for files: a video can take minutes. */
const spurVon = ({ reihe, ruf }: Eintrag): string => (ruf.datei ? `${reihe} +` : reihe)

/** The back end has refused it, or can't have got all of it. */
function istNichtDa(grund: unknown, anteil = 0): boolean {
  if (!(grund instanceof ApiFehler)) return true
  const { status } = grund
  return status ? status < 500 : anteil > 0 && anteil < FAST_GANZ
}

function endgueltig(grund: unknown, versuche: number): boolean {
  if (!(grund instanceof ApiFehler)) return true
  const { status } = grund
  if (status >= 400 && status < 500) return !VORLAEUFIG.includes(status)
  return status >= 500 && versuche >= FEHLVERSUCHE
}
