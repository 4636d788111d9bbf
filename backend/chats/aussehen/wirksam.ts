import { istEigeneFarbe } from '../../../src/chats/aussehen/eigeneFarbe'
import type { ChatAussehen } from '../../../src/chats/aussehen/typen'
import { schriftAuf } from '../../../src/shell/aussehen/kontrast'
import type { Darstellung, Hintergrundfoto, Wirksam } from '../../../src/shell/typen'
import { pruefung } from '../../media/chatmedien/pruefung'
import { t } from '../../texte'
import { AKZENTE, FARBEN, HINTERGRUENDE, MODI, SCHRIFTEN } from './angebot'
import type { Aussehen, Wahl } from './typen'

/** Stands for the member's own photo where a background is named. */
export const FOTO = 'foto'

const mitId = <T extends { id: string }>(liste: readonly T[], id: string) =>
  liste.find((eines) => eines.id === id)

const farbwert = (id: string) => (istEigeneFarbe(id) ? id : mitId(FARBEN, id)?.farbe)

function blase({ farbe }: Wahl): Wirksam | undefined {
  const wert = farbwert(farbe)
  return wert ? { blase_wert: wert, blase_schrift: schriftAuf(wert) } : undefined
}

function hintergrundwerte(id: string): string[] | undefined {
  const { oben, unten = oben } = istEigeneFarbe(id) ? { oben: id } : (mitId(HINTERGRUENDE, id) ?? {})
  return oben && unten ? [oben, unten] : undefined
}

/** A photo shows once somebody has looked at it; until then, and when it was refused, what was chosen before. */
function hintergrund({ hintergrund, foto }: Wahl): Wirksam | undefined {
  if (foto && pruefung(foto) === 'approved') return { bild_url: `/me/darstellung/bild/${foto.datei}` }
  const werte = hintergrundwerte(hintergrund)
  return werte && { hintergrund_werte: werte }
}

function fotostand({ foto }: Wahl): Hintergrundfoto {
  const stand = foto && pruefung(foto)
  return {
    bild: stand && stand !== 'rejected' ? foto.datei : '',
    pruefung: stand === 'review' ? stand : '',
    hinweis:
      stand === 'rejected'
        ? t('abw.hintergrund', 'Dein Foto verstösst gegen unsere Regeln. Wähle bitte ein anderes.')
        : '',
  }
}

/** All chats look like this where nothing else was chosen for one. */
export function darstellung(aussehen: Aussehen): Darstellung {
  const { modus, akzent, farbe, schrift } = aussehen
  const { bild, ...foto } = fotostand(aussehen)
  return {
    wirksam: {
      modus,
      akzent_wert: mitId(AKZENTE, akzent)?.farbe,
      schrift_faktor: SCHRIFTEN[schrift],
      ...blase(aussehen),
      ...hintergrund(aussehen),
    },
    einstellung: { akzent, blase: farbe, schrift, bild, hintergrund: bild ? FOTO : aussehen.hintergrund },
    optionen: {
      modi: [...MODI],
      akzente: AKZENTE,
      farben: FARBEN,
      hintergruende: HINTERGRUENDE,
      schriften: Object.keys(SCHRIFTEN).map((id) => ({ id })),
    },
    ...foto,
  }
}

/** One chat: what was chosen for it covers what holds for all. */
export function chatAussehen(alle: Aussehen, wahl: Wahl): ChatAussehen {
  const foto = fotostand(wahl)
  return {
    // The standard is what holds for all.
    farben: FARBEN.map((eine) => (eine.id ? eine : { id: '', farbe: farbwert(alle.farbe) })),
    farbe: wahl.farbe,
    hintergruende: HINTERGRUENDE.map((einer) => {
      const [oben, unten] = hintergrund(alle)?.hintergrund_werte ?? []
      return einer.id ? einer : { id: '', oben, unten }
    }),
    hintergrund: foto.bild ? FOTO : wahl.hintergrund,
    wirksam: { ...(blase(wahl) ?? blase(alle)), ...(hintergrund(wahl) ?? hintergrund(alle)) },
    ...foto,
  }
}
