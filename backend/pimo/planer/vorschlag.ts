import type {
  Entwurfkarte,
  Freundekarte,
  Nachfrage,
  Planfreund,
  Planvorschlag,
} from '../../../src/pimo/planen/typen'
import { PERSONEN_MAX } from '../../../src/shell/grenzen'
import { nameVon } from '../../chats/wer'
import { tagNach, zeitpunkt } from '../../partner/ortszeit'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { ARTEN } from './arten'
import { betriebeZu, kartenVon, type Passend, slotAm } from './betriebe'
import { geschrieben } from './geschrieben'
import type { Plan, Vorhaben } from './typen'
import { vorhabenVon, woGesucht } from './vorhaben'

const STUNDE = 3600_000

/** Pimo's answer to what the member has told so far: a question, or a plan to confirm. */
export function vorschlagFuer(zustand: Zustand, ich: string, plan: Plan): Planvorschlag {
  const vorhaben = vorhabenVon(zustand, ich, plan)
  const start = startVon(vorhaben, plan.zone)
  const nachfrage = fehlt(zustand, ich, plan, vorhaben, start)
  if (nachfrage) return { plan_id: plan.id, ...nachfrage, karten: [] }

  const freunde = gemeinte(vorhaben)
  // Who comes along needs a seat, member or not.
  const mitkommende = freunde.length + new Set(vorhaben.fremde).size + vorhaben.angehoerige
  const personen = Math.min(PERSONEN_MAX, Math.max(vorhaben.personen ?? 0, mitkommende + 1))
  const betriebe = betriebeZu(zustand, ich, vorhaben, { start, personen, text: gesagtes(plan) })
  const passender = betriebe.find(({ passt }) => passt)
  const entwurf = entwurfVon(vorhaben, passender, { start, personen, freunde })
  return {
    plan_id: plan.id,
    // Whoever adds something sees at once that it was heard.
    satz: `${kurz(zustand, entwurf, plan.zone)}\n${satzZu(entwurf, betriebe)}`,
    karten: [
      ...betriebe.flatMap((einer) => kartenVon(zustand, ich, einer, personen)),
      ...freundekarte(zustand, vorhaben),
      entwurf,
      {
        art: 'bestaetigen',
        text: t('planer.b_text', 'Passt alles?'),
        knopf: t('planer.b_knopf', 'Ja, so machen wir es'),
      },
    ],
  }
}

/** Those of whom only one bears the name. */
const gemeinte = ({ freunde }: Pick<Vorhaben, 'freunde'>): string[] => [
  ...new Set(freunde.filter(({ length }) => length === 1).flat()),
]

const gesagtes = ({ gesagt }: Plan): string => gesagt.map(({ text }) => text).join(' ')

/** None while no day was named, or for a time that has passed. Who says no more than "today" means later today. */
function startVon({ art, tag, uhr }: Vorhaben, zone: string): number | undefined {
  if (!tag) return undefined
  const wann = zeitpunkt(tag, uhr ?? (art ? ARTEN[art].uhr : '12:00'), zone)
  if (wann !== undefined && wann > jetzt()) return wann
  const bald = Math.ceil(jetzt() / STUNDE + 0.5) * STUNDE
  return !uhr && geschrieben.tag(bald, zone) === tag ? bald : undefined
}

/** What the plan still needs. Each is asked once: after that the member fills it in by hand, or does without. */
function fehlt(
  zustand: Zustand,
  ich: string,
  { gesagt, zone }: Plan,
  vorhaben: Vorhaben,
  start?: number,
): Pick<Planvorschlag, 'satz' | 'nachfrage'> | undefined {
  const gefragt = (was: Nachfrage['was']) => gesagt.some(({ auf }) => auf === was)
  if (!vorhaben.art && !gefragt('was')) {
    const namen = gemeinte(vorhaben).map((wer) => nameVon(zustand, wer))
    return {
      satz: namen.length
        ? t('planer.n_was_mit', 'Gern, mit {namen}! Was möchtet ihr machen?', { namen: namen.join(', ') })
        : t('planer.n_was', 'Gern! Was möchtest du machen?'),
      nachfrage: {
        was: 'was',
        optionen: Object.values(ARTEN).map(({ name }) => ({ wert: name(), text: name() })),
      },
    }
  }
  if (!start && !gefragt('wann')) {
    const heute = geschrieben.tag(jetzt(), zone)
    const tage = [0, 1, 2, 3, 4, 5, 6].map((spaeter) => {
      const tag = tagNach(heute, spaeter)
      return { wert: tag.split('-').reverse().join('.'), text: geschrieben.alsTag(tag, spaeter) }
    })
    return {
      satz: vorhaben.tag
        ? t('planer.n_vorbei', 'Diese Zeit ist schon vorbei. Wann soll es sein?')
        : t('planer.n_wann', 'Wann soll es sein?'),
      nachfrage: { was: 'wann', optionen: tage },
    }
  }
  if (vorhaben.art && !woGesucht(zustand, ich, vorhaben) && !gefragt('wo')) {
    const orte = Object.values(zustand.partner.betriebe).map(({ ort }) => ort)
    return {
      satz: t('planer.n_wo', 'In welcher Gegend?'),
      nachfrage: {
        was: 'wo',
        optionen: [...new Set(orte)].slice(0, 6).map((ort) => ({ wert: ort, text: ort })),
      },
    }
  }
  return undefined
}

function entwurfVon(
  { art, titel, woche }: Vorhaben,
  betrieb: Passend | undefined,
  { start, personen, freunde }: { start?: number; personen: number; freunde: string[] },
): Entwurfkarte {
  const slot = betrieb && slotAm(betrieb, start, woche)
  const beginn = slot?.wann ?? start
  return {
    art: 'entwurf',
    partner_id: betrieb?.id ?? null,
    slot_id: slot?.id ?? null,
    weg: betrieb?.weg ?? 'ohne',
    freunde,
    titel: titel ?? (art ? ARTEN[art].name() : ''),
    ...(beginn && { start: new Date(beginn).toISOString() }),
    personen,
    raum_text: t('planer.raum_ihr', 'keiner — sonst sieht es niemand'),
    hinweise:
      slot && start && !woche && Math.abs(slot.wann - start) > STUNDE
        ? [t('planer.h_andere_zeit', 'Um diese Zeit ist dort nichts frei. Das hier liegt am nächsten.')]
        : [],
  }
}

/** "Kaffee · Sa., 9.1., 16:30 · Mia, Luca" */
const kurz = (
  zustand: Zustand,
  { titel, start, freunde = [], personen: n }: Entwurfkarte,
  zone: string,
): string =>
  [
    titel,
    start && geschrieben.zeit(Date.parse(start), zone),
    freunde.map((wer) => nameVon(zustand, wer)).join(', '),
    n > freunde.length + 1 && t('partnerportal.an_personen', '{n} Personen', { n }),
  ]
    .filter(Boolean)
    .join(' · ')

const satzZu = ({ weg }: Entwurfkarte, { length }: readonly Passend[]): string => {
  if (!length)
    return t('planer.s_ohne', 'In der Nähe kenne ich keinen Betrieb dafür. Sag, wo ihr euch trefft.')
  if (weg === 'ohne')
    return t('planer.s_wahl', 'Wo soll es sein? Wähle einen Betrieb, oder sag, wo ihr euch trefft.')
  return weg === 'kalender'
    ? t('planer.s_zeiten', 'Da ist noch etwas frei. Passt es so?')
    : t('planer.s_plan', 'So könnte es gehen. Passt es so?')
}

/** Nobody is invited by guess: of two friends with one name the member picks. */
function freundekarte(zustand: Zustand, { freunde, fremde }: Vorhaben): Freundekarte[] {
  if (!freunde.length && !fremde.length) return []
  const alsFreund = (user_id: string): Planfreund => ({
    user_id,
    name: nameVon(zustand, user_id),
    benutzername: zustand.mitglieder[user_id]?.benutzername,
  })
  const genau = new Set(gemeinte({ freunde }))
  return [
    {
      art: 'freunde',
      gefunden: [...genau].map(alsFreund),
      mehrdeutig: freunde
        .filter(({ length }) => length > 1)
        .map((namen) => ({ kandidaten: namen.filter((wer) => !genau.has(wer)).map(alsFreund) })),
      ...(fremde.length > 0 && {
        hinweis: t(
          'planer.h_fremd',
          '{name} finde ich nicht unter deinen Leuten. Einen Platz rechne ich mit, einladen kann ich hier nur Freunde und Matches.',
          { name: [...new Set(fremde)].join(', ') },
        ),
      }),
    },
  ]
}
