import { alsJson } from './alsJson'
import { type Antwort, senden } from './senden'

interface Ruf {
  weg: string
  fertig: (antwort: Antwort) => void
  gescheitert: (fehler: unknown) => void
}

/** A line of the bundle's reply, as `/buendel` writes it. */
interface Teil {
  nr: number
  status: number
  text: string
  koepfe: Record<string, string>
}

/** Those of this moment, by their headers: what is asked for another account goes apart. */
const moment = new Map<string, Ruf[]>()

/** A GET that goes out with all others of its moment, as one call. Each gets its own reply as soon as that is there. */
export const gebuendelt = (weg: string, headers: Record<string, string>): Promise<Antwort> =>
  new Promise((fertig, gescheitert) => {
    const gleiche = JSON.stringify(headers)
    const rufe = moment.get(gleiche) ?? []
    rufe.push({ weg, fertig, gescheitert })
    if (moment.has(gleiche)) return
    moment.set(gleiche, rufe)
    setTimeout(() => {
      moment.delete(gleiche)
      losschicken(rufe, headers)
    })
  })

/** Not every back end takes them together: one that has said so is not asked again. */
let nurEinzeln = false

async function losschicken(rufe: Ruf[], headers: Record<string, string>): Promise<void> {
  const einzeln = ({ weg, fertig, gescheitert }: Ruf) =>
    senden(weg, { method: 'GET', headers }).then(fertig, gescheitert)
  if (nurEinzeln || rufe.length === 1) return rufe.forEach(einzeln)

  const offen = new Map(rufe.entries())
  const body = JSON.stringify({ wege: rufe.map(({ weg }) => weg) })
  const verteilen = zeilenweise((zeile) => {
    const teil = alsJson(zeile) as Teil | null | undefined
    if (!teil) return
    const { nr, status, text, koepfe } = teil
    offen.get(nr)?.fertig({ status, text, kopf: (name) => koepfe[name] ?? null })
    offen.delete(nr)
  })
  try {
    const { status } = await senden('/buendel', { method: 'POST', headers, body }, verteilen)
    nurEinzeln = status === 404 || status === 405
    offen.forEach(einzeln)
  } catch (fehler) {
    for (const { gescheitert } of offen.values()) gescheitert(fehler)
  }
}

/** Hands on each line once it has come whole. */
function zeilenweise(nehmen: (zeile: string) => void): (bisher: string) => void {
  let gelesen = 0
  return (bisher) => {
    for (let ende = bisher.indexOf('\n', gelesen); ende >= 0; ende = bisher.indexOf('\n', gelesen)) {
      const zeile = bisher.slice(gelesen, ende)
      gelesen = ende + 1
      nehmen(zeile)
    }
  }
}
