import { html } from 'hono/html'
import { geld } from '../../../src/promoter/geld'
import { t } from '../../texte'
import { modul } from '../../umgebung'
import { webseite } from '../../website/webseite'
import { KUENDIGUNG_AN } from '../rolle/kuendigung'
import { JE_MONAT } from '../vorteile'

/** What promoters and the service promise each other. Whoever thinks about it reads it too, signed in or not. */
export const vertrag = modul()

vertrag.get('/promoter/vertrag', (c) =>
  c.html(
    webseite(
      t('pr.vertrag', 'Promoter-Vertrag'),
      html`<ol>
        ${ziffern().map(
          ([titel, text]) =>
            html`<li>
              <b>${titel}</b>
              <p>${text}</p>
            </li>`,
        )}
      </ol>`,
    ),
  ),
)

/** The app names number 8: a new one goes to the end. */
const ziffern = () => [
  [
    t('pv.aufgabe', 'Was du tust'),
    t(
      'pv.aufgabe_t',
      'Du empfiehlst VELUN weiter, mit deinem Code und deinen Links. Wer sich darüber anmeldet, ist dein Kunde und bleibt es.',
    ),
  ],
  [
    t('pv.wer', 'Wer Promoter wird'),
    t(
      'pv.wer_t',
      'Du bist volljährig und hast dein Gesicht bestätigt, oder du handelst für deine Firma. Der Vertrag beginnt, wenn wir deinen Antrag annehmen.',
    ),
  ],
  [
    t('pv.kosten', 'Was es kostet'),
    t('pv.kosten_t', 'Nichts: kein Einstiegsgeld, kein Mindestumsatz, und du musst nichts kaufen.'),
  ],
  [
    t('pv.verdienst', 'Was du verdienst'),
    t(
      'pv.verdienst_t',
      'Für jeden Kunden, der für VELUN zahlt, bekommst du {betrag} im Monat. Für Betriebe, die du gewinnst, beginnt die Vergütung, sobald es eine Partnergebühr gibt. Stornierte Zahlungen zählen nicht, und zwischen deinen eigenen Konten gibt es keine Provision. Wie viel zusammenkommt, können wir nicht versprechen.',
      { betrag: geld(JE_MONAT) },
    ),
  ],
  [
    t('pv.abrechnung', 'Wie du dein Geld bekommst'),
    t(
      'pv.abrechnung_t',
      'Jeden Monat gibt es eine Abrechnung, ausbezahlt auf das Konto, das du hinterlegt hast. Du arbeitest auf eigene Rechnung: Steuern und Abgaben sind deine Sache.',
    ),
  ],
  [
    t('pv.fair', 'Wie du wirbst'),
    t(
      'pv.fair_t',
      'Ehrlich und freundlich. Du versprichst niemandem ein Einkommen, schickst keine Massennachrichten, gibst dich für niemand anderen aus und meldest nur Betriebe, die Ja gesagt haben.',
    ),
  ],
  [
    t('pv.daten', 'Was mit Daten geschieht'),
    t(
      'pv.daten_t',
      'Du siehst, wie viele über dich gekommen sind, nicht, was sie bei VELUN tun. Deine Adresse und deine IBAN brauchen wir nur für die Abrechnung.',
    ),
  ],
  [
    t('pv.ende', 'Pause und Ende'),
    [
      t(
        'pv.ende_t',
        'Pausieren kannst du jederzeit in der App. Beenden kannst du jederzeit per E-Mail an {adresse}. Auch wir können den Vertrag beenden, und bei einem Verstoss gegen Ziffer 6 deine Rolle sperren. Was du verdient hast, bleibt: Fällige und später fällige Provisionen für deine Kunden werden weiter ausbezahlt.',
        { adresse: KUENDIGUNG_AN },
      ),
      t(
        'pv.ende_konto',
        'Löschst du dein Konto, zahlen wir dir aus, was bis dahin verdient ist. Später kommt nichts mehr dazu.',
      ),
    ].join(' '),
  ],
]
