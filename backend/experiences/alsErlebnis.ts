import { ALTER_BIS } from '../../src/experiences/grenzen'
import type { Beteiligung, Erlebnis } from '../../src/experiences/typen'
import { eintrag } from '../../src/shell/eintrag'
import { MINDESTALTER } from '../../src/shell/grenzen'
import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import { blockiert } from '../chats/chat'
import { nameVon } from '../chats/wer'
import { freundeVon } from '../friends/freundschaft'
import { zeigtSichNicht } from '../friends/person'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { aufenthalt, kmBis } from '../map/ort'
import { alterVon } from '../mitglieder/alter'
import { reservierungFuer } from '../partner/fuerGruppe'
import { hatKalender } from '../partner/slots'
import { lustPasst } from '../rooms/absicht/lust'
import { funktionAn } from '../shell/funktionenAn'
import { t } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { heimweg } from './sicher/heimweg'
import {
  eingeladenVon,
  geschuetzt,
  istDort,
  istPrivat,
  ladenDarf,
  laeuft,
  offenFuer,
  unterwegs,
} from './sichtbar'
import { belegt, istDabei, mitStand, ohneNamen } from './teilnehmen'
import { hatKarte, routeVon } from './tour/weg'
import type { Eines } from './typen'
import { mitfahrtFuer } from './unterwegs/mitfahrt'

/** So long an experience counts as new. */
const NEU_MS = 3 * 24 * 3600_000

const sicherheit = (): string[] => [
  t('ui.s1', 'Öffentlicher Ort'),
  t('ui.s2', 'Jemandem Bescheid sagen'),
  t('ui.s3', 'Eigene Anreise'),
  t('ui.s4', 'Kein Geld'),
  t('ui.s5', 'Bei Unwohlsein gehen'),
]

/** An experience as one member may know it. `von` has invited them by the link that they opened. */
export function alsErlebnis(zustand: Zustand, ich: string, id: string, eines: Eines, von?: string): Erlebnis {
  const { start, ende, gastgeber, betrieb = '', punkt, leute, gemerkt } = eines
  const { alter = [MINDESTALTER, ALTER_BIS] } = eines
  const { titel, text, raum, art, status, abgesagt_grund, teilnahme, plaetze, tage } = eines
  const partner = eintrag(nurLesen(zustand.partner.betriebe), betrieb)
  const hier = geschuetzt(eines)
  const einladung = einladungFuer(zustand, ich, eines, von)
  // Whom a block has parted from it on the way has nothing left there but their safety net.
  const vorbei = ende < jetzt() || !offenFuer(zustand, ich, eines)
  return {
    ...{ id, titel, text, raum, art, status, abgesagt_grund, teilnahme, plaetze, tage },
    start: serverZeit(start),
    ende: serverZeit(ende),
    vorbei,
    gastgeber: gastgeber === undefined ? (partner?.name ?? 'VELUN') : gastgeberFuer(zustand, ich, eines, von),
    belegt: belegt(eines),
    alter_von: alter[0],
    alter_bis: alter[1],
    treffpunkt: {
      name: eines.treffpunkt,
      ...(eines.genau && punkt && { lat: punkt[0], lon: punkt[1] }),
      partner_id: (eines.treffpunktBetrieb ?? betrieb) || undefined,
    },
    zwischenhalte: eines.zwischenhalte?.map((halt) => ({ ...halt })),
    route: hatKarte(ich, eines) ? routeVon(eines) : undefined,
    ...(partner && {
      partner_event: {
        name: partner.name,
        ort: partner.ort,
        vorteil: partner.vorteil,
        reservierbar: hatKalender(partner),
      },
    }),
    geschuetzt: hier,
    kunden_raum: eines.runde !== undefined,
    privat: istPrivat(eines),
    chat: istDort(zustand, ich, eines),
    kalender: status === 'offen' && !vorbei,
    sicherheit: sicherheit(),
    ich: gastgeber === ich ? 'host' : (leute[ich]?.stand ?? (einladung ? 'eingeladen' : '')),
    ich_zeige: leute[ich]?.zeigen ?? false,
    bewertet: eines.bewertet[ich]?.sterne,
    gemerkt: gemerkt[ich] === 'gemerkt',
    einladung,
    einladen: einladenFuer(zustand, ich, eines),
    ...unterUns(zustand, ich, eines),
    ...werkzeuge(zustand, ich, eines),
    ...mitfahrtFuer(zustand, ich, id, eines),
    ...reservierungFuer(zustand, ich, id, eines),
    neu: jetzt() - eines.seit < NEU_MS,
    distanz_km: punkt ? kmBis(aufenthalt(zustand, ich), { lat: punkt[0], lon: punkt[1] }) : null,
    lust_passt: lustPasst(zustand, ich, raum),
  }
}

/** Who hides from strangers, or is leaving us, is named to those alone whom they meet there or have asked themselves. */
const gastgeberFuer = (zustand: Zustand, ich: string, eines: Eines, link?: string): string =>
  nenntGastgeber(zustand, ich, eines, link)
    ? nameVon(zustand, eines.gastgeber ?? '')
    : t('kv.k_anonym', 'Jemand')

export function nenntGastgeber(
  zustand: Zustand,
  ich: string,
  eines: NurLesbar<Eines>,
  link?: string,
): boolean {
  const { gastgeber = '' } = eines
  const kennt = gastgeber === link || istDabei(eines, ich) || istPrivat(eines)
  return kennt || !zeigtSichNicht(zustand, ich, gastgeber)
}

const kommtNoch = (eines: Eines): boolean => laeuft(eines) && eines.start > jetzt()

/**
 * Whoever has bookmarked it may ask friends what they think of it, unless the host has turned them down. Among a few it
 * is the host who asks others in, and where a room plans it nobody outside.
 */
export const darfEinladen = (ich: string, eines: Eines): boolean =>
  kommtNoch(eines) &&
  (!istPrivat(eines) || (eines.gastgeber === ich && eines.runde === undefined)) &&
  (istDabei(eines, ich) || (eines.gemerkt[ich] === 'gemerkt' && eines.leute[ich]?.stand !== 'abgelehnt'))

export const darfLinkTeilen = (ich: string, eines: Eines): boolean =>
  kommtNoch(eines) && istDabei(eines, ich) && !geschuetzt(eines) && !istPrivat(eines)

function einladenFuer(zustand: Zustand, ich: string, eines: Eines): Erlebnis['einladen'] {
  const freunde = darfEinladen(ich, eines) && (istDabei(eines, ich) || freundeVon(zustand, ich).length > 0)
  return freunde ? { freunde, link: darfLinkTeilen(ich, eines) } : undefined
}

/** The host's invitation comes before those of others. */
function einladungFuer(zustand: Zustand, ich: string, eines: Eines, link?: string): Erlebnis['einladung'] {
  if (eines.leute[ich] || eines.gastgeber === ich || !laeuft(eines)) return undefined
  const alle = [
    ...(link && ladenDarf(zustand, ich, link) ? [link] : []),
    ...eingeladenVon(zustand, ich, eines),
  ]
  const wer = alle.find((einer) => einer === eines.gastgeber) ?? alle[0]
  return wer === undefined ? undefined : { von: nameVon(zustand, wer), gastgeber: wer === eines.gastgeber }
}

/** What those taking part know of each other; the host has to know all of them. */
function unterUns(zustand: Zustand, ich: string, eines: Eines): Pick<Erlebnis, 'gezeigt' | 'teilnehmer'> {
  const gezeigt = mitStand(eines, 'dabei').filter(
    (wer) => wer !== ich && !ohneNamen(eines, wer) && !blockiert(zustand, ich, wer),
  )
  return {
    ...(istDabei(eines, ich) && { gezeigt: gezeigt.map((wer) => nameVon(zustand, wer)) }),
    ...(eines.gastgeber === ich && {
      teilnehmer: mitStand(eines, 'angefragt', 'dabei').map((wer) => ({
        user_id: wer,
        name: nameVon(zustand, wer),
        alter: alterVon(zustand.mitglieder[wer]?.geburtsdatum ?? ''),
        status: eines.leute[wer]?.stand === 'dabei' ? 'dabei' : 'angefragt',
      })),
    }),
  }
}

function werkzeuge(zustand: Zustand, ich: string, eines: Eines) {
  const { kosten, niveau, mehrtaegig, unterkunft, mindestens, kindertauglich = false, frist } = eines
  const mitglied = zustand.mitglieder[ich]
  const wartende = mitStand(eines, 'warteliste')
  const wartet: Beteiligung | undefined = eines.leute[ich]?.stand
  const sicherheit = funktionAn('erlebnis_sicherheit', mitglied)
  return {
    ...{ kosten: kosten && { ...kosten }, niveau, mehrtaegig, unterkunft, mindestens, kindertauglich },
    werkzeuge: { an: funktionAn('erlebnis_werkzeuge', mitglied), sicherheit },
    mindest_frist: frist ? serverZeit(frist) : undefined,
    // Once decided it takes place, whoever leaves after that.
    mindest_erreicht: mindestens ? !frist || belegt(eines) >= mindestens : undefined,
    warteliste_an: eines.warteliste,
    warteliste: eines.warteliste
      ? {
          an: true,
          ...(eines.gastgeber === ich && { n: wartende.length }),
          ...(wartet === 'warteliste' && { platz: wartende.indexOf(ich) + 1 }),
        }
      : undefined,
    ...(sicherheit &&
      (istDabei(eines, ich) || unterwegs(eines, ich)) && { sicher: heimweg(zustand, ich, eines) }),
  }
}
