import type { GruppenanrufStand, Teilnehmer } from '../../../src/calls/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { verdeckt } from '../../chats/ankuendigung'
import { blockiert, chatZuZweit } from '../../chats/chat'
import { person } from '../../friends/person'
import { verbunden } from '../../friends/verbundene'
import { neueId } from '../../kennung'
import { verzeichnis } from '../../lager/verzeichnis'
import type { Mitglied } from '../../mitglied'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { istFort } from '../fort'
import { KLINGELT_MS, RUFT_MS, STUMM_MS } from '../fristen'
import type { Beteiligter, Gruppenanruf } from '../typen'

export const laufendeGruppen = ({ calls: { gruppenanrufe } }: Zustand): Gruppenanruf[] =>
  nachStand(gruppenanrufe, 'laeuft').flatMap(([id]) => gruppenanrufe[id] ?? [])

const nachStand = verzeichnis<Gruppenanruf>(({ ende }) => (ende ? 'zu Ende' : 'laeuft'))

export const istDrin = ({ leute }: Gruppenanruf, wer: string): boolean =>
  eintrag(leute, wer)?.status === 'drin'

export const istStumm = ({ leute }: Gruppenanruf, wer: string): boolean =>
  eintrag(leute, wer)?.status === 'stumm'

const drin = (anruf: Gruppenanruf): string[] => Object.keys(anruf.leute).filter((wer) => istDrin(anruf, wer))

const klingelt = ({ leute }: Gruppenanruf): boolean =>
  Object.values(leute).some(({ status }) => status === 'klingelt')

export const imGruppenanruf = (zustand: Zustand, wer: string): boolean =>
  laufendeGruppen(zustand).some((anruf) => istDrin(anruf, wer))

export function beginnen(
  { calls }: Zustand,
  von: Mitglied,
  wie: Pick<Gruppenanruf, 'video' | 'gruppe' | 'aus' | 'bis'>,
): Gruppenanruf {
  const neu: Gruppenanruf = { id: neueId(), von: von.id, beginn: jetzt(), leute: {}, ...wie }
  calls.gruppenanrufe[neu.id] = neu
  return neu
}

/** Lets it ring for others. */
export function rufen(zustand: Zustand, anruf: Gruppenanruf, von: Mitglied, wen: readonly string[]): void {
  const name = von.konto.display_name
  const gruppe = gruppenname(zustand, anruf)
  for (const wer of wen) {
    if (istDrin(anruf, wer)) continue
    const gemeinsam = gehoertDazu(zustand, anruf, wer)
    const chat = gemeinsam ? zustand.chats.chats[anruf.gruppe ?? ''] : chatZuZweit(zustand, wer, von.id)
    anruf.leute[wer] = {
      ...anruf.leute[wer],
      status: 'klingelt',
      gerufen: jetzt(),
      ...(!gemeinsam && { von: von.id }),
    }
    mitteilen(zustand, wer, { art: 'anruf', gruppenanruf_id: anruf.id, von: von.id }, () => {
      if (chat && verdeckt(chat, wer)) return ''
      return gemeinsam
        ? t('push.gruppenanruf', '{name} ruft die Gruppe «{gruppe}» an.', { name, gruppe })
        : t('push.anruf_dazu', '{name} holt dich in einen Anruf.', { name })
    })
  }
}

/** Each join is a new one, also that of another device. */
export function beitreten(zustand: Zustand, anruf: Gruppenanruf, wer: string): string {
  const kennung = neueId()
  anruf.leute[wer] = { gekommen: jetzt(), ...anruf.leute[wer], status: 'drin', kennung }
  kasten(zustand, anruf).gefragt[wer] = { wann: jetzt() }
  return kennung
}

/** The last one out ends it, as does whoever began it and never came in. An address stays open for its time. */
export function gehen(
  zustand: Zustand,
  anruf: Gruppenanruf,
  wer: string,
  wie: Beteiligter['status'] = 'weg',
): void {
  if (anruf.ende || (!istDrin(anruf, wer) && !istStumm(anruf, wer) && anruf.von !== wer)) return
  draussen(anruf, wer, wie)
  if (!drin(anruf).length) leeren(zustand, anruf)
}

export function ablehnen(anruf: Gruppenanruf, wer: string): void {
  if (eintrag(anruf.leute, wer)?.status === 'klingelt') draussen(anruf, wer, 'abgelehnt')
}

/** Also out of those into which a device that is out of reach would come back. */
export function ausGruppenanrufen(zustand: Zustand, wer: string, ausser?: string): void {
  for (const anruf of laufendeGruppen(zustand)) {
    if (anruf.id !== ausser && eintrag(anruf.leute, wer)) gehen(zustand, anruf, wer)
  }
}

function draussen({ leute }: Gruppenanruf, wer: string, status: Beteiligter['status']): void {
  if (!leute[wer]) return
  const { kennung, ...bleibt } = leute[wer]
  leute[wer] = { ...bleibt, status, ...(bleibt.status === 'drin' && { gegangen: jetzt() }) }
}

function leeren({ calls }: Zustand, anruf: Gruppenanruf): void {
  // Nobody is there any more whom they could answer.
  for (const [wer, { status }] of Object.entries(anruf.leute)) {
    if (status === 'klingelt') draussen(anruf, wer, 'weg')
  }
  delete calls.gruppenkaesten[anruf.id]
  if ((anruf.bis ?? 0) <= jetzt()) anruf.ende = jetzt()
  else anruf.leer = jetzt()
}

/** Takes out whoever is gone without a word or may be there no longer, and stops ringing where nobody answers. */
export function gruppenFaellig(zustand: Zustand): void {
  for (const anruf of laufendeGruppen(zustand)) {
    for (const [wer, { status, gerufen = 0 }] of Object.entries(anruf.leute)) {
      const darf = () => darfHinein(zustand, anruf, wer)
      if (status === 'klingelt' && (jetzt() - gerufen >= KLINGELT_MS || !darf())) draussen(anruf, wer, 'weg')
      if (status !== 'drin') continue
      const { gefragt } = kasten(zustand, anruf)
      // Whoever is rung must find somebody there. Before a first look the phone may still ask for the microphone.
      const ruft = gefragt[wer]?.durch !== undefined && drin(anruf).length === 1 && klingelt(anruf)
      const wie = darf() ? istFort(zustand, gefragt, wer, ruft ? RUFT_MS : STUMM_MS) : 'weg'
      if (wie) gehen(zustand, anruf, wer, wie)
    }
    const gilt = jetzt() < Math.max(anruf.bis ?? 0, anruf.beginn + RUFT_MS)
    // Not even whoever began it has come.
    if (!anruf.ende && !gilt && !drin(anruf).length) leeren(zustand, anruf)
  }
}

export function kasten({ calls }: Zustand, { id }: Gruppenanruf) {
  calls.gruppenkaesten[id] ??= { signale: [], nummer: 0, gefragt: {} }
  return calls.gruppenkaesten[id]
}

/**
 * Who belongs to the group; else, while the two are connected, whom somebody has rung, and by its address the contacts of
 * whoever made it. Whoever that was and who was rung may have parted: they then neither see nor hear each other.
 */
export function darfHinein(zustand: Zustand, anruf: Gruppenanruf, wer: string): boolean {
  if (anruf.gruppe ? gehoertDazu(zustand, anruf, wer) : anruf.von === wer) return true
  const { gerufen = 0, von } = eintrag(anruf.leute, wer) ?? {}
  // Who was rung as one of the group, and has left it since, stays outside.
  const rufer = gerufen > (anruf.leer ?? 0) && (von ?? (anruf.gruppe ? undefined : anruf.von))
  if (rufer && verbunden(zustand, rufer, wer)) return true
  return (anruf.bis ?? 0) > jetzt() && verbunden(zustand, anruf.von, wer)
}

export function stand(zustand: Zustand, anruf: Gruppenanruf, ich: string): GruppenanrufStand {
  const von = anruf.von === ich || blockiert(zustand, ich, anruf.von) ? '' : person(zustand, anruf.von).name
  // Nobody rings those who come by an address.
  const offen = anruf.bis !== undefined && von !== ''
  const gruppe = offen ? t('ga.anruf_von', 'Anruf von {name}', { name: von }) : gruppenname(zustand, anruf)
  return {
    status: anruf.ende ? 'beendet' : 'laeuft',
    modus: 'mesh',
    ...(gruppe && { gruppe }),
    ...(von && !offen && { von_name: von }),
    drin: drin(anruf).filter((wer) => !blockiert(zustand, ich, wer)).length,
    video: anruf.video,
  }
}

/** Two of whom one has blocked the other may be in the same call; they neither see nor hear each other. */
export const teilnehmer = (zustand: Zustand, { leute }: Gruppenanruf, ich: string): Teilnehmer[] =>
  Object.entries(leute).flatMap(([wer, { status, kennung }]) =>
    (status === 'drin' || status === 'klingelt') && !blockiert(zustand, ich, wer)
      ? { ...person(zustand, wer), status, ich: wer === ich, ...(kennung && { kennung }) }
      : [],
  )

/** To the group that is called. */
export const gehoertDazu = ({ chats }: Zustand, { gruppe = '' }: Gruppenanruf, wer: string): boolean =>
  chats.chats[gruppe]?.leute.includes(wer) === true

const gruppenname = ({ chats }: Zustand, { gruppe }: Gruppenanruf): string =>
  (gruppe && chats.chats[gruppe]?.name) || ''
