import { KARTE, textmass } from '../../../src/media/kreativ/story/masse'
import type { Storysticker } from '../../../src/media/kreativ/story/typen'
import type { Textstueck } from '../../../src/media/overlay/typen'
import { t } from '../../texte'
import { gezeichnet, setzen } from './schrift'
import { mitSchatten } from './textbild'
import type { Zeichen } from './zeichen'

interface Blatt {
  w: number
  h: number
  zeichen: Zeichen
}

export function storytext({ w, h, zeichen }: Blatt, s: Textstueck): string {
  const punkt = w / KARTE.bezug
  const { fontSize, breite } = textmass({ groesse: 1, ...s })
  const satz = setzen(zeichen, s.text, { groesse: fontSize * punkt, breite: breite * punkt })
  const worte = gezeichnet(satz, s.x * w, s.y * h - KARTE.ueber * punkt)
  return mitSchatten(worte, w, s.farbe, 'rgba(0,0,0,.6)', 6)
}

/** What stands on a card, and the fields below that. */
function inhalt(s: Storysticker): [titel: string, felder: string[]] {
  switch (s.art) {
    case 'ort':
      return [`📍 ${s.name ?? ''}`, []]
    case 'raum':
      return [t(`raum.${s.raum}`, s.raum ?? ''), []]
    case 'komm_mit':
      return [t('ui.st_komm_mit', 'Komm mit!'), []]
    case 'frage':
      return [s.frage, [t('ui.st_antworten', 'Antippen und antworten')]]
    case 'umfrage':
      return [s.umfrage.frage, s.umfrage.optionen]
  }
}

/** The measures of a card, in a picture 360 wide. */
const [RAND, LUECKE, FELD, SCHRIFT, KLEIN] = [12, 8, 8, 16, 14]

/** A card as it looks where it can't be tapped. */
export function storykarte({ w, h, zeichen }: Blatt, s: Storysticker): string {
  const [titel, felder] = inhalt(s)
  const breite = KARTE.breite - 2 * RAND
  const kopf = setzen(zeichen, titel, { groesse: SCHRIFT, breite })
  let y = RAND + kopf.hoehe * kopf.zeilen.length
  const darunter = felder.map((feld) => {
    const satz = setzen(zeichen, feld, { groesse: KLEIN, breite: breite - 2 * RAND })
    const hoch = satz.hoehe * satz.zeilen.length + 2 * FELD
    const oben = y + LUECKE
    y = oben + hoch
    return `<rect x="${-breite / 2}" y="${oben}" width="${breite}" height="${hoch}" rx="10" fill="#efe7f4"/>${gezeichnet(satz, 0, oben + FELD)}`
  })
  const platz = `translate(${s.x * w} ${s.y * h}) scale(${w / KARTE.bezug}) translate(0 ${-KARTE.ueber})`
  const grund = `<rect x="${-KARTE.breite / 2}" width="${KARTE.breite}" height="${y + RAND}" rx="14" fill="#fff" fill-opacity=".94"/>`
  return `<g transform="${platz}" fill="#160a1c">${grund}${gezeichnet(kopf, 0, RAND)}${darunter.join('')}</g>`
}
