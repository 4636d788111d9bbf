import type { FuerDich, Interessent, Vorschlag } from '../../src/discover/typen'
import { FRAGEBOGEN_FERTIG } from '../../src/profile/fragebogen'
import { hatProfil } from '../../src/shell/konto/hatProfil'
import { TAG } from '../bremsen'
import { machtPause } from '../friends/zeigen'
import { nurLesen } from '../lager/beobachten'
import type { Lager } from '../lager/lager'
import type { Mitglied } from '../mitglied'
import { betriebeFuer } from '../partner/deck'
import { naechsteFrage } from '../profile/fragebogen'
import { freigegebeneFotos } from '../profile/hauptfoto'
import { meinProfil } from '../profile/meinProfil'
import { funktionAn } from '../shell/funktionenAn'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { antwortenVon, deckVon, mag, verehrer } from './deck'
import { zuschlag } from './geschuetzt/anvertraut'
import { passtHeute } from './heute'
import { type Kandidat, kandidaten, vergleich } from './kandidaten'
import { privatGeteilt } from './raum/privates'
import { trifftImRaum } from './raum/raum'
import { nachAntworten } from './raum/raumantworten'
import { auswahlTag, TAKT_STUNDE } from './takt'
import { alsKandidat, vorschlag } from './vorschlag'
import { sehrUebrig } from './wischen/doppelherzen'
import { ansicht, neuigkeiten } from './wischen/zweiterBlick'
import { neueFuer } from './zeigbar'

/** So many picks a day, and people a page. */
const PICKS = 15
const JE_SEITE = 20

/** What a private room in common brings in points of fit, where both want it to count. */
const PRIVAT_PUNKTE = 5

/** A no holds for so long. */
const RUHE_MS = 30 * TAG

interface Wunsch {
  modus?: string
  raum?: string
  cursor?: string
}

/** Why a member can't answer anybody yet: the photo awaits its approval, or a selfie is missing. */
export function vorschau(zustand: Zustand, ich: string): 'foto' | 'selfie' | undefined {
  if (!freigegebeneFotos(zustand, ich).length) return 'foto'
  return zustand.mitglieder[ich]?.konto.selfie_verifiziert ? undefined : 'selfie'
}

export function fuerDich(lager: Lager, ich: Mitglied, wunsch: Wunsch): FuerDich {
  const { zustand } = lager
  const sehr_uebrig = sehrUebrig(zustand, ich.id)
  const zu = nochZu(zustand, ich)
  if (zu) return { bereit: false, ...zu, sehr_uebrig, ende: true }

  const alle = wunsch.raum ? leuteImRaum(lager, ich.id, wunsch.raum) : kandidaten(zustand, ich.id)
  const mag_dich = magDich(lager, ich.id)
  // Whoever waits for an answer above the cards does not lie among them as well.
  const vergeben = new Set([
    ...Object.keys(antwortenVon(zustand, ich.id)),
    ...mag_dich.map((wer) => wer.user_id),
  ])
  const offen = alle.filter(({ id }) => !vergeben.has(id))
  const { ohneAngebote } = deckVon(zustand, ich.id)
  const tag = auswahlTag()
  if (!wunsch.raum) auswaehlen(lager, ich.id, tag, offen)
  const partner = funktionAn('partner', ich)
  return {
    bereit: true,
    grund: '',
    foto_fehlt: false,
    vorschau: vorschau(zustand, ich.id),
    ...leute(lager, ich.id, wunsch, offen, alle),
    mag_dich,
    sehr_uebrig,
    tag: `${tag}:${ich.id}`,
    takt_stunde: TAKT_STUNDE,
    picks_gesamt: deckVon(zustand, ich.id).auswahl.leute.length,
    ...(partner && {
      betriebe: ohneAngebote ? [] : betriebeFuer(zustand, ich.id, deckVon(zustand, ich.id).verborgen),
      mischung: { nach: 4, angebote_im_stapel: !ohneAngebote },
    }),
  }
}

/** Those in a room who fit the member, the nearer the sooner in what they have told there. */
function leuteImRaum(lager: Lager, ich: string, raum: string): Kandidat[] {
  const dazu = nachAntworten(lager, ich, raum)
  const hier = trifftImRaum(lager.zustand, ich, raum)
  return kandidaten(lager.zustand, ich, hier)
    .map((wer) => ({ wer, rang: wer.score + dazu(wer.id) }))
    .sort((a, b) => b.rang - a.rang)
    .map(({ wer }) => wer)
}

export const pausentext = () =>
  t(
    'auf.pause',
    'Du machst Pause: Niemand sieht dich, und du siehst niemanden. Ändern kannst du das im Konto unter «Auf der Suche?».',
  )

/** Why strangers don't show to the member at all, by whatever address: who shows nobody a face sees none. */
export function nochZu(
  zustand: Zustand,
  ich: Mitglied,
): Required<Pick<FuerDich, 'grund' | 'foto_fehlt'>> | undefined {
  if (!hatProfil(ich.konto)) {
    return {
      grund: t('auf.konto', 'Neue Leute lernst du mit dem vollen VELUN-Profil kennen.'),
      foto_fehlt: false,
    }
  }
  if (machtPause(ich)) return { grund: pausentext(), foto_fehlt: false }
  if (meinProfil(zustand, ich.id).fotos.some(({ status }) => status !== 'rejected')) return undefined
  return {
    grund: t('auf.foto', 'Zeig dich zuerst mit einem Foto. Dann siehst du, wer zu dir passt.'),
    foto_fehlt: true,
  }
}

/**
 * The picks of a day: the best of those who are open, by what they have told in confidence too. Who no longer fits, as
 * place, radius or wishes have changed, makes room for others; who has been answered counts as one of them all day.
 * Until the member has said whom they look for, in the set-up's questions, the others are chosen anew each time.
 */
function auswaehlen(lager: Lager, ich: string, tag: string, offen: readonly Kandidat[]): void {
  const { zustand } = lager
  const deck = deckVon(zustand, ich)
  const antworten = antwortenVon(zustand, ich)
  const bisher = deck.auswahl.tag === tag ? deck.auswahl.leute : []
  const { vorlaeufig } = deck.auswahl
  const noch = new Set(vorlaeufig ? [] : diese(offen, bisher).map(({ id }) => id))
  const bleiben = bisher.filter((wer) => antworten[wer] || noch.has(wer))
  const neue = offen.filter(({ id }) => !noch.has(id))
  const alleNoch = deck.auswahl.tag === tag && bleiben.length === bisher.length
  if (alleNoch && (bleiben.length === PICKS || !neue.length)) return
  const [anvertraut, gesagt] = [zuschlag(lager, ich), nachAntworten(lager, ich)]
  const privat = (id: string) => (privatGeteilt(lager, ich, id).length ? PRIVAT_PUNKTE : 0)
  const beste = neue
    .map(({ id, score }) => ({ id, rang: score + anvertraut(id) + gesagt(id) + privat(id) }))
    .sort((a, b) => b.rang - a.rang)
    .map(({ id }) => id)
  deck.auswahl = {
    tag,
    leute: [...bleiben, ...beste].slice(0, PICKS),
    ...(naechsteFrage(zustand, ich) !== FRAGEBOGEN_FERTIG && { vorlaeufig: true }),
  }
}

/** Those of these ids, in that order. */
function diese(leute: readonly Kandidat[], ids: readonly string[]): Kandidat[] {
  const gesucht = new Set(ids)
  const da = new Map(leute.filter(({ id }) => gesucht.has(id)).map((wer) => [wer.id, wer]))
  return ids.flatMap((id) => da.get(id) ?? [])
}

type Teil = Pick<FuerDich, 'vorschlaege' | 'cursor' | 'ende' | 'heute'>

function leute(
  lager: Lager,
  ich: string,
  { modus, raum, cursor }: Wunsch,
  offen: Kandidat[],
  alle: Kandidat[],
): Teil {
  const { zustand } = lager
  if (modus === 'alle') {
    const { seite, ...rest } = raum ? weiterImRaum(offen, alle, cursor) : blaettern(offen, cursor)
    return { vorschlaege: seite.map((wer) => vorschlag(lager, ich, wer, raum)), ...rest }
  }
  if (modus === 'zweiter') {
    const { seite, ...rest } = blaettern(zweiteChance(zustand, ich, raum), cursor)
    return { vorschlaege: seite.map((wer) => mitNeuem(lager, ich, wer)), ...rest }
  }
  const { auswahl, oben } = deckVon(zustand, ich)
  const picks = diese(offen, auswahl.leute)
  const gewollt = raum ? picks : picks.filter(({ id }) => passtHeute(zustand, ich, id))
  const empfohlen = raum
    ? []
    : oben.filter((id) => !antwortenVon(zustand, ich)[id]).filter(neueFuer(zustand, ich))
  const rest = gewollt.filter(({ id }) => !empfohlen.includes(id))
  return {
    vorschlaege: [...empfohlen.map((id) => alsKandidat(zustand, ich, id)), ...rest].map((wer) => ({
      ...vorschlag(lager, ich, wer, raum),
      des_tages: wer.id === auswahl.leute[0],
    })),
    ende: true,
    heute: { ausgeblendet: picks.length - gewollt.length },
  }
}

/** The next ones behind the person whom the last page ended with, who may be answered and gone by now. */
function blaettern(alle: Kandidat[], cursor = '') {
  const [, punkte, nach = ''] = /^(\d+)\.(.+)$/.exec(cursor) ?? []
  const kommende = punkte
    ? alle.filter(
        ({ score, id }) => score < Number(punkte) || (score === Number(punkte) && vergleich(id, nach) > 0),
      )
    : alle
  const seite = kommende.slice(0, JE_SEITE)
  const letzter = seite.at(-1)
  return {
    seite,
    cursor: letzter ? `${letzter.score}.${letzter.id}` : cursor,
    ende: kommende.length <= JE_SEITE,
  }
}

/** The same in a room, whose order the score does not tell. */
function weiterImRaum(offen: Kandidat[], alle: Kandidat[], cursor = '') {
  const kommende = alle
    .slice(alle.findIndex(({ id }) => id === cursor) + 1)
    .filter((wer) => offen.includes(wer))
  const seite = kommende.slice(0, JE_SEITE)
  return { seite, cursor: seite.at(-1)?.id ?? cursor, ende: kommende.length <= JE_SEITE }
}

/** Who got a no some time ago, and has changed since or likes the member by now. */
function zweiteChance(zustand: Zustand, ich: string, raum?: string): Kandidat[] {
  const antworten = nurLesen(antwortenVon(zustand, ich))
  const hier = trifftImRaum(zustand, ich, raum)
  return kandidaten(zustand, ich, (id) => {
    const antwort = antworten[id]
    if (antwort?.art !== 'nein' || jetzt() - antwort.wann < RUHE_MS || !hier(id)) return false
    return magInzwischen(zustand, id, ich) || neuigkeiten(antwort.damals, ansicht(zustand, id)).length > 0
  })
}

/** A like that the member has refused already is none of now. */
function magInzwischen(zustand: Zustand, wer: string, ich: string): boolean {
  const { antworten } = nurLesen(zustand.discover)
  return mag(zustand, wer, ich) && (antworten[wer]?.[ich]?.wann ?? 0) > (antworten[ich]?.[wer]?.wann ?? 0)
}

const mitNeuem = (lager: Lager, ich: string, wer: Kandidat): Vorschlag => ({
  ...vorschlag(lager, ich, wer),
  zweiter_blick: {
    neu: neuigkeiten(antwortenVon(lager.zustand, ich)[wer.id]?.damals, ansicht(lager.zustand, wer.id)),
    mag_dich: magInzwischen(lager.zustand, wer.id, ich),
  },
})

/** Who waits for the member's answer: double hearts first, then the latest. */
function magDich(lager: Lager, ich: string): Interessent[] {
  const { zustand } = lager
  const neu = neueFuer(zustand, ich)
  const { prompts = [] } = meinProfil(zustand, ich).angaben
  return verehrer(zustand, ich)
    .filter(({ id }) => !antwortenVon(zustand, ich)[id] && neu(id))
    .sort(
      (a, b) =>
        Number(b.antwort.art === 'sehr') - Number(a.antwort.art === 'sehr') ||
        b.antwort.wann - a.antwort.wann,
    )
    .map(({ id, antwort: { art, nachricht = '', bezug, satz } }) => {
      const [was, nummer] = bezug?.split(':') ?? []
      return {
        ...vorschlag(lager, ich, alsKandidat(zustand, ich, id)),
        art: art === 'sehr' ? 'sehr' : 'ja',
        nachricht,
        bezug:
          was === 'foto'
            ? { art: 'foto' }
            : was === 'prompt'
              ? { art: 'prompt', t: satz ?? prompts[Number(nummer)]?.t }
              : undefined,
      }
    })
}
