import { NOTIZ_MAX } from '../../../src/pimo/grenzen'
import type { Verstanden } from '../../../src/pimo/typen'
import { INTERESSEN } from '../../../src/texts/kennungen/profilauswahl'
import { CODES } from '../../../src/texts/sprachen'
import { inSprache, t } from '../../texte'
import { inBesterSprache, schlicht, treffer } from '../verstehen/woerter'
import { gleich } from '../worte'
import { ALKOHOL, type Frage, type Option, weiter } from './fragen'
import { istDazwischen, istVerneint, type Mengen, menge, mengenIn, teileVon, weissNicht } from './menge'

type Wert = Verstanden['wert']

/** What an answer tells of the member: of what was asked, and of what they mention by the way. */
export function verstehen(text: string, frage: Frage): Verstanden[] {
  if (frage.feld.startsWith('notes.')) return [{ feld: frage.feld, wert: alsNotiz(text) }]
  const gewaehlt = vorgeschlagen(text, frage.optionen)
  if (gewaehlt !== undefined) return [{ feld: frage.feld, wert: gewaehlt }]
  const { gesagt } = inBesterSprache(
    () => ({ gesagt: gesagtIn(text, frage), mengen: mengenIn(text) }),
    ({ gesagt, mengen }) => gesagt.flatMap(({ wert }) => wert).length + mengen,
  )
  return gesagt
}

function gesagtIn(text: string, frage: Frage): Verstanden[] {
  const teile = teileVon(text)
  const gefunden = new Map(nebenbei(teile))
  // "A glass of wine. I quit smoking": the quitting is not about wine.
  const davon = teile.filter((teil) => nebenbei([teil]).every(([feld]) => feld === frage.feld))
  const antwort = frage.feld === 'interests' ? interessenIn(teile) : antwortIn(davon, frage)
  if (antwort !== undefined && !gefunden.has(frage.feld)) gefunden.set(frage.feld, antwort)
  return [...gefunden].map(([feld, wert]) => ({ feld, wert }))
}

/** A note ends with a whole word. */
const alsNotiz = (text: string): string =>
  text.length > NOTIZ_MAX ? `${text.slice(0, NOTIZ_MAX - 1).replace(/\s+\S*$/, '')}…` : text

export const willWeiter = (text: string): boolean =>
  vorgeschlagen(text, () => [['', weiter()]]) !== undefined ||
  // Whoever says more may have an answer after all.
  CODES.some((sprache) => inSprache(sprache, () => weissNicht().includes(schlicht(text))))

/** The suggested answer that these words are, in whichever language it was read. */
function vorgeschlagen(text: string, optionen: () => readonly Option[]): Wert | undefined {
  const gesucht = gleich(text)
  for (const sprache of CODES) {
    const treffer = inSprache(sprache, optionen).find(([, worte]) => gleich(worte) === gesucht)
    if (treffer) return treffer[0]
  }
  return undefined
}

function antwortIn(teile: readonly string[], { optionen, mengen }: Frage): Wert | undefined {
  const [alle, ganz] = [optionen(), teile.join(' ')]
  if (alle.some(([wert]) => wert === 3) && istDazwischen(ganz)) return 3
  const mitWorten = alle.filter(([, , sonst]) => sonst)
  for (const teil of teile) {
    const [beste] = mitWorten
      .map((option) => ({ option, laenge: treffer(teil, option[2] ?? '') }))
      .sort((a, b) => b.laenge - a.laenge)
    if (!beste?.laenge) continue
    if (!istVerneint(teil)) return beste.option[0]
    // "Not calm" is lively; who doesn't phone may write or meet.
    if (mitWorten.length === 2) return mitWorten.find((andere) => andere !== beste.option)?.[0]
  }
  return mengen && menge(ganz, mengen)
}

/** What members tell without being asked. */
const NEBENBEI: readonly { feld: string; worte: () => string; mengen?: Mengen; sonst?: Wert }[] = [
  {
    feld: 'smoking',
    worte: () => t('verstehen.rauchen', 'rauch, nichtraucher, zigarett'),
    mengen: { nein: 'nein', wenig: 'gelegentlich', manchmal: 'gelegentlich', viel: 'ja' },
    sonst: 'ja',
  },
  {
    feld: 'alcohol',
    worte: () => t('verstehen.alkohol', 'alkohol, trinke nie, trinke nichts, trinke selten, trinke kaum'),
    mengen: ALKOHOL,
  },
  {
    feld: 'children',
    worte: () => t('verstehen.kinderlos', 'kinderlos, keine kinder, ohne kinder'),
    mengen: { nein: 'keine' },
    sonst: 'keine',
  },
  {
    feld: 'children',
    worte: () =>
      t(
        'verstehen.meine_kinder',
        'alleinerziehend, kinder leben bei mir, kinder wohnen bei mir, kind lebt bei mir, sohn lebt bei mir, sohn wohnt bei mir, tochter lebt bei mir, tochter wohnt bei mir',
      ),
    sonst: 'bei_mir',
  },
  {
    feld: 'personality.introvertiert_extrovertiert',
    worte: () => t('verstehen.introvertiert', 'introvertiert, schüchtern, zurückhaltend'),
    sonst: 2,
  },
  {
    feld: 'personality.introvertiert_extrovertiert',
    worte: () => t('verstehen.extrovertiert', 'extrovertiert, kontaktfreudig, gesellig'),
    sonst: 4,
  },
]

function nebenbei(teile: readonly string[]): [feld: string, wert: Wert][] {
  return teile.flatMap((teil) =>
    NEBENBEI.flatMap(({ feld, worte, mengen, sonst }) => {
      if (!treffer(teil, worte()) || (!mengen && istVerneint(teil))) return []
      const wert = (mengen && menge(teil, mengen)) ?? sonst
      return wert === undefined ? [] : [[feld, wert]]
    }),
  )
}

/** Among others by its name alone: "Dans" is Turkish for dancing, and in every second French sentence. */
function interessenIn(teile: readonly string[]): string[] | undefined {
  const gern = teile.filter((teil) => !istVerneint(teil))
  const genannt = INTERESSEN.filter(
    (eines) =>
      gern.includes(schlicht(t(`k.${eines}`, eines))) ||
      treffer(gern.join(' '), t(`verstehen.i_${eines}`, eines)),
  )
  return genannt.length ? genannt : undefined
}
