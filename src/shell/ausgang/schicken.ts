import { api, apiForm } from '../daten/api'
import { dateiForm } from '../daten/senden/dateiForm'
import { kennt } from '../daten/senden/kenntnis'
import type { Eintrag, Versuch } from './auftrag'

/** So long a line may be without a sign of life before the call counts as lost. */
const GEDULD_MS = 20_000

/** So long all of it may be there without a reply, where another try would be another message. */
const PRUEFUNG_MS = 300_000

/** Sends an entry once, in the name and with the token that belong to it. */
export async function schicken(
  { id, ruf }: Eintrag,
  { token, fortschritt, abbruch }: Versuch,
): Promise<unknown> {
  const { weg, method = 'POST', felder, datei } = ruf
  let uhr: ReturnType<typeof setTimeout> | undefined
  const lebt = (anteil: number) => {
    clearTimeout(uhr)
    const ganzWeg = !datei || anteil === 1
    const geduld = ganzWeg && !kennt('X-Velun-Vorgang') ? PRUEFUNG_MS : GEDULD_MS
    uhr = setTimeout(() => abbruch.abort(), geduld)
    fortschritt(anteil)
  }
  const wie = { name: id, token, abbruch: abbruch.signal }
  lebt(0)
  try {
    if (!datei) return await api(weg, method, felder, wie)
    return await apiForm(weg, await dateiForm(datei, texte(felder)), method, lebt, wie)
  } finally {
    clearTimeout(uhr)
  }
}

const texte = (felder: object = {}): Record<string, string> =>
  Object.fromEntries(Object.entries(felder).map(([name, wert]) => [name, String(wert)]))
