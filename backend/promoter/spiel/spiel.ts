import { html } from 'hono/html'
import type { Abstimmung, MeinLink } from '../../../src/promoter/spiel/typen'
import { hatProfil } from '../../../src/shell/konto/hatProfil'
import { istSprache } from '../../../src/texts/sprachen'
import { Abweisung } from '../../Abweisung'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import { tagBeginn, tagUm } from '../../tage'
import { inSprache, t } from '../../texte'
import { angemeldet, koerper, modul, type Ruf } from '../../umgebung'
import { webseite } from '../../website/webseite'
import type { Zustand } from '../../zustand'
import { freundeslink } from '../freundeslink'
import { gekommen } from '../geworben'

/** Until this day of the month one can guess. */
const SCHAETZEN_BIS = 20

/** How many friends will have brought by the end of the month: an answer is over once more have come. */
const OPTIONEN = [
  { wahl: 'wenige', bis: 9, text: () => t('vk.wenige', 'Bis 9') },
  { wahl: 'einige', bis: 49, text: () => t('vk.einige', '10 bis 49') },
  { wahl: 'viele', bis: Number.POSITIVE_INFINITY, text: () => t('vk.viele', '50 und mehr') },
]

/** The app spreads from friend to friend, and members guess how far. */
export const spiel = modul()

spiel.get('/virus/mein-link', angemeldet, (c) => {
  // Whoever joins by it asks for friendship with it, and counts for a promoter like by any other.
  const link = `${freundeslink(c)}?fr=1`
  const text = t('vk.text', 'Ich habe dich mit VELUN angesteckt 🦠 Mach mit: {link}', { link })
  return c.json<MeinLink>({
    whatsapp: `https://wa.me/?text=${encodeURIComponent(text)}`,
    text,
    angesteckt: gekommen(c.get('zustand'), c.get('ich').id).length,
    texte: {
      kopf: t('vk.kopf', 'Anstecken'),
      karte_titel: t('vk.titel', 'Steck deine Freunde an'),
      karte_text: t('vk.karte', 'Gib deinen Link weiter. Wer darüber kommt, kann dir gleich schreiben.'),
      karte_aus: t('vk.aus', 'Karte ausblenden'),
      karte_whatsapp: t('vk.whatsapp', 'Per WhatsApp'),
      teilen: t('vk.teilen', 'Teilen'),
      karte_zaehler: t('vk.zaehler', 'Schon angesteckt: {n}', { n: '{n}' }),
    },
  })
})

spiel.get('/virus/wettbewerb', angemeldet, (c) => c.json(stand(c)))

spiel.post('/virus/wettbewerb/stimme', angemeldet, async (c) => {
  const { wahl } = await koerper<{ wahl: string }>(c)
  const { optionen = [], meine } = stand(c)
  const gewaehlt = optionen.find((eine) => eine.wahl === wahl)
  if (!gewaehlt) throw new Abweisung(400, t('abw.auswahl', 'Diese Auswahl gibt es nicht.'))
  // The reply to the first try was lost.
  if (meine?.wahl === wahl) return c.json(stand(c))
  if (!meine?.darf_schaetzen || !gewaehlt.waehlbar) {
    throw new Abweisung(409, t('abw.schaetzen', 'Dafür ist es leider zu spät.'))
  }
  const { schaetzungen } = c.get('zustand').promoter
  schaetzungen[monat()] ??= { leute: {} }
  const { leute } = schaetzungen[monat()] ?? {}
  if (leute) leute[c.get('ich').id] = gewaehlt.wahl
  return c.json(stand(c))
})

/** Anybody may look; the app leads here. */
spiel.get('/virus', (c) =>
  c.html(
    webseite(
      t('vk.seite', 'VELUN steckt an'),
      html`<section id="abstimmen">
          <h2>${frage()}</h2>
          <p>${t('vk.bisher', 'Bisher sind es {n}.', { n: bisher(c.get('zustand')) })}</p>
          <p>
            ${t('vk.regeln', 'Schätzen kannst du in der App bis zum {tag}. des Monats, einmal. Es gibt nichts zu kaufen und nichts zu verlieren.', { tag: SCHAETZEN_BIS })}
          </p>
        </section>`,
    ),
  ),
)

const monat = (): string => tagUm().slice(0, 7)

const frage = () => t('vk.frage', 'Wie viele kommen diesen Monat über Freunde zu VELUN?')

function bisher({ mitglieder }: Zustand): number {
  const ab = tagBeginn(`${monat()}-01`)
  return Object.values(nurLesen(mitglieder)).filter(({ einlader }) => (einlader?.seit ?? 0) >= ab).length
}

function stand(c: Ruf): Abstimmung {
  const { lang } = c.req.query()
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  return inSprache(istSprache(lang) ? lang : ich.konto.language, () => abstimmung(zustand, ich))
}

function abstimmung(zustand: Zustand, { id, konto }: NurLesbar<Mitglied>): Abstimmung {
  const wahl = nurLesen(zustand.promoter.schaetzungen)[monat()]?.leute[id]
  const phase = Number(tagUm().slice(8)) <= SCHAETZEN_BIS ? 'schaetzen' : 'schluss'
  const n = bisher(zustand)
  const angemeldet = hatProfil(konto)
  return {
    eingerichtet: true,
    angemeldet,
    phase,
    optionen: OPTIONEN.map(({ bis, text, ...option }) => ({ ...option, text: text(), waehlbar: n <= bis })),
    meine: {
      wahl,
      darf_schaetzen: angemeldet && !konto.geburt_offen && phase === 'schaetzen' && wahl === undefined,
      geburt_noetig: konto.geburt_offen,
      geburt_app: '/geburtsdatum',
    },
    texte: {
      geburt: t('vk.geburt', 'Schätzen kann, wer volljährig ist: Sag uns dein Geburtsdatum'),
      eingang: frage(),
      eingang_stimme: t('vk.getippt', 'Dein Tipp: {wahl}', { wahl: '{wahl}' }),
      opt_vorbei: t('vk.vorbei', 'schon mehr'),
      titel: t('vk.mehr', 'So steht es'),
      tippen: t('vk.tippen', 'Einmal tippen, und dein Tipp gilt.'),
    },
  }
}
