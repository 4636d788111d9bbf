import { verkleinert } from '@/media/bild/verkleinert'
import type { Auftrag } from '@/shell/ausgang/auftrag'
import { ausgang } from '@/shell/ausgang/ausgang'
import { neuerName } from '@/shell/daten/senden/neuerName'
import type { Auflage, Publikum } from '../typen'
import type { Storyteil } from './entwurf'
import { STORYS } from './unterwegs'

interface Fuer {
  publikum: Publikum
  musik: string
  /** The member has agreed to show their name where they are anonymous. */
  mitNamen: boolean
}

const QUALITAET = 0.85

/** Hands the stories over to the outbox, in their order; several are a series. */
export async function posten(teile: readonly Storyteil[], fuer: Fuer): Promise<void> {
  const serie = teile.length > 1 ? neuerName() : ''
  for (const [folge, teil] of teile.entries()) {
    const auftrag = await storyAuftrag({ ...(serie && { folge: { serie, folge } }), ...teil }, fuer)
    if (teil.auftrag) ausgang.geaendert(teil.auftrag, auftrag)
    else ausgang.dazu(auftrag)
  }
}

async function storyAuftrag(teil: Storyteil, fuer: Fuer): Promise<Auftrag<Storyteil>> {
  const { uri, mime: typ, art, breite, hoehe } = teil.medium
  const id = teil.auftrag ?? neuerName()
  const datei = { uri, typ, name: art === 'video' ? 'story.mp4' : 'story.jpg' }
  return {
    id,
    reihe: STORYS,
    ruf: {
      weg: '/me/stories',
      datei: art === 'foto' ? await verkleinert(datei, { breite, hoehe }, QUALITAET) : datei,
      felder: {
        overlay: JSON.stringify(auflage(teil, fuer.musik)),
        sichtbarkeit: fuer.publikum,
        versand: id,
        ...(fuer.mitNamen && { mit_namen: true }),
        ...teil.folge,
      },
    },
    bild: teil,
    fundort: { weg: '/me/stories', wie: {} },
    mitAntwort: true,
  }
}

function auflage({ texte, sticker, beschriftung }: Storyteil, musik: string): Auflage {
  const worte = beschriftung.trim()
  return {
    texte: [...texte],
    sticker: [...sticker],
    ...(worte && { beschriftung: worte }),
    ...(musik && { musik }),
  }
}
