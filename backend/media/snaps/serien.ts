import type { Serie } from '../../../src/chats/typen'
import { ankuendigung } from '../../chats/ankuendigung'
import { chatZuZweit, paar, zuZweit } from '../../chats/chat'
import type { Chat } from '../../chats/typen'
import { neueId } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import { verzeichnis } from '../../lager/verzeichnis'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { stundeUm, tagNummer, tagUm } from '../../tage'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import type { GespeichertesMedium } from '../chatmedien/typen'
import { gezaehlt, type Serienstand, serieAm } from './serie'
import { istZurueckholbar } from './snapFuer'
import { befreundet } from './ziel'

/** After so many days in a row both get a badge. */
export const SERIENZIELE = [7, 30, 100]

/** From this hour on a run that ends at midnight says so. */
const ERINNERN_AB = 18

const nachPaar = verzeichnis<Serienstand>(({ von, an }) => paar(von, an))

/** Accounts that became one may each bring a run with the same person: the longer of those that still go on does so. */
export function serienstand({ media }: Zustand, a: string, b: string): Serienstand | undefined {
  const heute = tagNummer()
  const [eine] = nachPaar(media.serien, paar(a, b))
    .map(([id, stand]) => ({ id, n: serieAm(stand, heute).n, tag: stand.tag }))
    .sort((eine, andere) => andere.n - eine.n || andere.tag - eine.tag)
  return eine && media.serien[eine.id]
}

/** A run is one of friends: nobody else can send what keeps it alive. */
export function serieMit(zustand: Zustand, a: string, b: string): Serie | undefined {
  const stand = befreundet(zustand, a, b) ? serienstand(zustand, a, b) : undefined
  return stand && serieAm(stand, tagNummer())
}

/** The member's longest run of those that go on. */
export const laengsteSerie = ({ media }: Zustand, ich: string): number =>
  Math.max(
    0,
    ...Object.values(nurLesen(media.serien))
      .filter(({ von, an }) => von === ich || an === ich)
      .map((stand) => serieAm(stand, tagNummer()).n),
  )

/** Counts a snap that one of two has sent the other, or takes back that it did. */
export function snapZaehlen(zustand: Zustand, chat: Chat, von: string, um: 1 | -1 = 1): void {
  const an = chat.leute.find((wer) => wer !== von)
  if (!zuZweit(chat) || !an) return
  const { media } = zustand
  let stand = serienstand(zustand, von, an)
  if (!stand) {
    const id = neueId()
    media.serien[id] = { von, an, tage: 0, letzter: 0, tag: 0, je: {} }
    stand = media.serien[id]
  }
  if (!stand) return
  Object.assign(stand, gezaehlt(stand, von, tagNummer(), um))
  const { n } = serieAm(stand, tagNummer())
  for (const ziel of SERIENZIELE.filter((eines) => eines <= n)) {
    for (const wer of [von, an]) media.serienziele[wer] = { [ziel]: jetzt(), ...media.serienziele[wer] }
  }
}

/** Takes a snap out of the run that its sender takes back, or deletes for both, before anybody has opened it. */
export function nichtMehrZaehlen(zustand: Zustand, chat: Chat, medium?: GespeichertesMedium): void {
  // What the review is about to refuse was never counted.
  if (!medium?.snap || medium.befund.grund || !istZurueckholbar(medium)) return
  if (tagUm(medium.at) === tagUm()) snapZaehlen(zustand, chat, medium.von, -1)
}

/** In the evening tells whoever can still save a run, once for all of theirs. */
export function serienErinnern(zustand: Zustand): void {
  const { media } = zustand
  const heute = tagNummer()
  if (media.serienErinnert === heute || stundeUm() < ERINNERN_AB) return
  media.serienErinnert = heute
  const enden = new Map<string, { chat: Chat; wer: string; n: number }[]>()
  for (const stand of Object.values(nurLesen(media.serien))) {
    const { n, sanduhr } = serieAm(stand, heute)
    if (!sanduhr || !befreundet(zustand, stand.von, stand.an)) continue
    const chat = chatZuZweit(zustand, stand.von, stand.an)
    if (!chat) continue
    for (const [ich, wer] of [[stand.von, stand.an] as const, [stand.an, stand.von] as const]) {
      const schon = stand.tag === heute && stand.je[ich]
      if (schon || ankuendigung(chat, ich) !== 'ganz') continue
      enden.set(ich, [...(enden.get(ich) ?? []), { chat, wer, n }])
    }
  }
  for (const [ich, serien] of enden) {
    const [eine, ...weitere] = serien.sort((a, b) => b.n - a.n)
    if (!eine) continue
    const name = zustand.mitglieder[eine.wer]?.konto.display_name ?? ''
    const daten = weitere.length ? {} : { match_id: eine.chat.id, wer: eine.wer }
    mitteilen(zustand, ich, { art: 'snap', ...daten }, () =>
      weitere.length
        ? t('push.serien_enden', '🔥 {n} Snap-Serien enden heute um Mitternacht.', { n: serien.length })
        : t('push.serie_endet', '🔥 Deine {n}-Tage-Serie mit {name} endet heute um Mitternacht.', {
            n: eine.n,
            name,
          }),
    )
  }
}
