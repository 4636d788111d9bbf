import type { Abzeichen } from '../../../src/profile/typen'
import { TAG } from '../../bremsen'
import { chatsMit } from '../../chats/chat'
import { beziehungen } from '../../friends/freundschaft'
import { nurLesen } from '../../lager/beobachten'
import { laengsteSerie, SERIENZIELE } from '../../media/snaps/serien'
import type { Mitglied } from '../../mitglied'
import { geworben as geworbene } from '../../promoter/geworben'
import { istPromoter } from '../../promoter/rolle/stand'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { profilDaten } from '../angaben'
import { meinProfil } from '../meinProfil'
import { beigetreten } from '../zustimmen'

interface Verdient extends Omit<Abzeichen, 'bild' | 'seit'> {
  gruppe: string
  seit?: number
}

/** These stay, whoever leaves, parts or deletes something later. */
const BLEIBEN = ['wort', 'verbunden', 'runde', 'kunde1', 'kunde10', 'kunde50', 'pteam1', 'pteam5']

/** All of a member's badges. They follow from what has happened; of those that stay the day is kept. */
export function verdient(zustand: Zustand, ich: Mitglied): Verdient[] {
  const { [ich.id]: bisher = {} } = nurLesen(zustand.abzeichen)
  const alle = nunVerdient(zustand, ich).map((eines) =>
    eines.id in bisher ? { ...eines, erreicht: true, seit: bisher[eines.id] } : eines,
  )
  const neue = alle.filter(({ id, erreicht }) => erreicht && BLEIBEN.includes(id) && !(id in bisher))
  if (neue.length) {
    const tage = neue.map(({ id, seit = jetzt() }) => [id, seit])
    zustand.abzeichen[ich.id] = { ...bisher, ...Object.fromEntries(tage) }
  }
  return alle
}

function nunVerdient(zustand: Zustand, ich: Mitglied): Verdient[] {
  return [
    ...treue(zustand, ich),
    ...snapserien(zustand, ich.id),
    ...(istPromoter(zustand, ich.id) ? geworben(zustand, ich) : []),
    ...(ich.teamrolle
      ? [
          {
            gruppe: 'person',
            id: 'team',
            titel: t('abz.team', 'VELUN Team'),
            erreicht: true,
            nutzen: t('abz.team_n', 'Mitglieder erkennen dich als Teil des Teams.'),
          },
        ]
      : []),
  ]
}

function treue(zustand: Zustand, ich: Mitglied): Verdient[] {
  const { selfies } = zustand.verifikation
  const leute = bekannt(zustand, ich.id)
  const wort = erstesWort(zustand, ich.id)
  const dabei = beigetreten(meinProfil(zustand, ich.id)) ?? jetzt()
  const prozent = profilDaten(zustand, ich).vollstaendigkeit?.prozent ?? 0
  const eines = (id: string, titel: string, seit?: number, mehr: Partial<Verdient> = {}): Verdient => ({
    gruppe: 'kunde_treue',
    id,
    titel,
    erreicht: seit !== undefined,
    seit,
    ...mehr,
  })
  const tage = (id: string, titel: string, n: number) => {
    const am = dabei + n * TAG
    const noch = Math.ceil((am - jetzt()) / TAG)
    return noch > 0 ? eines(id, titel, undefined, { fortschritt: nochTage(noch) }) : eines(id, titel, am)
  }
  return [
    eines('echt', t('abz.echt', 'Echt'), undefined, {
      erreicht: ich.konto.selfie_verifiziert,
      seit: ich.konto.selfie_verifiziert ? selfies[ich.id]?.seit : undefined,
      nutzen: t('abz.echt_n', 'Andere sehen den Haken neben deinem Namen.'),
    }),
    eines('profil', t('abz.profil', 'Ganz du'), undefined, {
      erreicht: prozent === 100,
      fortschritt: t('abz.profil_f', 'Profil zu {n} % ausgefüllt', { n: prozent }),
    }),
    eines('wort', t('abz.wort', 'Erstes Wort'), wort, {
      fortschritt: t('abz.wort_f', 'Schreib jemandem eine Nachricht.'),
    }),
    eines('verbunden', t('abz.verbunden', 'Verbunden'), leute[0], {
      fortschritt: t('abz.verbunden_f', 'Finde jemanden, der dich auch mag.'),
    }),
    eines('runde', t('abz.runde', 'Gute Runde'), leute[RUNDE - 1], {
      fortschritt: t('abz.runde_f', '{n} von {m} Leuten', { n: leute.length, m: RUNDE }),
    }),
    tage('monat', t('abz.monat', 'Ein Monat dabei'), 30),
    tage('jahr', t('abz.jahr', 'Ein Jahr dabei'), 365),
  ]
}

/** For snaps to and from the same friend, day after day. */
function snapserien(zustand: Zustand, ich: string): Verdient[] {
  const seit = zustand.media.serienziele[ich] ?? {}
  const laengste = laengsteSerie(zustand, ich)
  return SERIENZIELE.map((n) => ({
    gruppe: 'snap_serie',
    id: `serie${n}`,
    titel: t('abz.serie', '{n} Tage Snaps', { n }),
    erreicht: seit[n] !== undefined,
    seit: seit[n],
    fortschritt: t('abz.serie_f', '{n} von {m} Tagen', { n: laengste, m: n }),
  }))
}

const nochTage = (n: number): string =>
  n === 1 ? t('abz.noch_tag', 'Noch 1 Tag') : t('abz.noch_tage', 'Noch {n} Tage', { n })

const RUNDE = 5

/** Since when the member knows whom, friends and matches: the first comes first. */
function bekannt(zustand: Zustand, ich: string): number[] {
  const seit = new Map<string, number>()
  const merken = (wer: string | undefined, wann: number) => {
    if (wer) seit.set(wer, Math.min(wann, seit.get(wer) ?? wann))
  }
  for (const [wer, { seit: wann }] of beziehungen(zustand, ich)) if (wann) merken(wer, wann)
  for (const [, { art, leute, seit: wann }] of chatsMit(zustand, ich)) {
    if (art === 'match')
      merken(
        leute.find((wer) => wer !== ich),
        wann,
      )
  }
  return [...seit.values()].sort((a, b) => a - b)
}

function erstesWort(zustand: Zustand, ich: string): number | undefined {
  const worte = chatsMit(zustand, ich).flatMap(
    ([, { nachrichten }]) => nachrichten.find(({ von }) => von === ich)?.at ?? [],
  )
  return worte.length ? Math.min(...worte) : undefined
}

/** What a promoter's code has brought: customers, promoters of their own, and people who pay. */
function geworben(zustand: Zustand, ich: Mitglied): Verdient[] {
  const { alle, promoter, zahlend } = geworbene(zustand, ich.id)
  const leute = (n: number, m: number) => t('abz.kunden_f', '{n} von {m} Leuten', { n, m })
  const zahlende = (n: number, m: number) => t('abz.zahlende_f', '{n} von {m} zahlend', { n, m })
  const stufen: [string, string, string, number, readonly { seit: number }[], typeof leute][] = [
    ['promoter_kunden', 'kunde1', t('abz.kunde1', 'Erste Einladung'), 1, alle, leute],
    ['promoter_kunden', 'kunde10', t('abz.kunde10', 'Zehn Leute'), 10, alle, leute],
    ['promoter_kunden', 'kunde50', t('abz.kunde50', 'Fünfzig Leute'), 50, alle, leute],
    ['promoter_team', 'pteam1', t('abz.pteam1', 'Erster Promoter'), 1, promoter, leute],
    ['promoter_team', 'pteam5', t('abz.pteam5', 'Ein kleines Team'), 5, promoter, leute],
    ['rang', 'bronze', t('abz.bronze', 'Bronze'), 3, zahlend, zahlende],
    ['rang', 'silber', t('abz.silber', 'Silber'), 10, zahlend, zahlende],
    ['rang', 'gold', t('abz.gold', 'Gold'), 30, zahlend, zahlende],
  ]
  return stufen.map(([gruppe, id, titel, n, wer, fortschritt]) => ({
    gruppe,
    id,
    titel,
    erreicht: wer.length >= n,
    seit: wer[n - 1]?.seit || undefined,
    fortschritt: fortschritt(wer.length, n),
  }))
}
