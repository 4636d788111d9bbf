import { html } from 'hono/html'
import { geld } from '../../../src/promoter/geld'
import { blockiert } from '../../chats/chat'
import { SPARTEN } from '../../partner/sparten'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'
import { type Meldung, meldungZeigen } from '../../website/seitenformular'
import { webseite } from '../../website/webseite'
import {
  letzteRunde,
  meineRunde,
  type Runde,
  rangliste,
  standIn,
  wettbewerbStand,
} from '../bereich/wettbewerb'
import { betriebsfelder } from '../betriebe/felder'
import { termine } from '../kalender/termine'
import { promotercode } from '../promoterlinks'
import { darfHinein, istPromoter, warPromoter } from '../rolle/stand'
import { promoterVorteile } from '../vorteile'
import { firmen } from './firmen'
import { probleme, problemformular } from './probleme'
import { datum, liste, meetings } from './programm'
import { antrag, auszahlung, haekchen } from './vertragsformulare'

type Teil = ReturnType<typeof html> | ''

/** What has become of a form; what was refused stays in it. */
interface Antwort {
  formular: string
  meldung: Meldung
  angaben: Angaben
}

type Angaben = Record<string, unknown>

interface Abschnitt {
  name: string
  titel: string
  inhalt: (angaben: Angaben) => Teil
  offen?: boolean
}

/** The whole portal; the app leads to its parts by their names. */
export function portalseite(c: Ruf, antwort?: Antwort) {
  const teile = abschnitte(c).filter(({ offen = true }) => offen)
  // Whose role has ended meanwhile has lost the form too.
  const formularFehlt = !teile.some(({ name }) => name === antwort?.formular)
  return webseite(
    t('app.pr_titel', 'Promoter-Portal'),
    html`<p>${c.get('ich').konto.display_name}</p>
      ${formularFehlt ? meldungZeigen(antwort?.meldung) : ''}
      ${teile.map(({ name, titel, inhalt }) => {
        const meine = antwort?.formular === name ? antwort : undefined
        return html`<section id="${name}">
          <h2>${titel}</h2>
          ${meldungZeigen(meine?.meldung)} ${inhalt(meine?.angaben ?? {})}
        </section>`
      })}`,
  )
}

function abschnitte(c: Ruf): Abschnitt[] {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const promoter = istPromoter(zustand, ich.id)
  const drin = darfHinein(zustand, ich)
  // What somebody has earned is paid after the end of the contract too.
  const bezahlt = warPromoter(zustand, ich.id)
  return [
    {
      name: 'links',
      titel: t('pr.links', 'Dein Code und deine Links'),
      inhalt: () => links(c),
      offen: promoter,
    },
    {
      name: 'antrag',
      titel: t('pr.antrag', 'Antrag und Vertrag'),
      inhalt: () => antrag(c),
      offen: !promoter,
    },
    {
      name: 'auszahlungsdaten',
      titel: t('es.iban', 'Adresse & IBAN'),
      inhalt: (angaben) => auszahlung(c, angaben),
      offen: bezahlt,
    },
    { name: 'team', titel: t('pr.team', 'Team und Abrechnung'), inhalt: () => zahlen(c), offen: bezahlt },
    {
      name: 'wettbewerb',
      titel: t('mc.titel', 'Meeting-Challenge'),
      inhalt: () => wettbewerb(c),
      offen: promoter,
    },
    { name: 'betrieb-melden', titel: t('pg.wz_knopf', 'Betrieb melden'), inhalt: betrieb, offen: promoter },
    { name: 'partner-gewinnen', titel: t('pg.nav', 'Partner gewinnen'), inhalt: gespraech, offen: promoter },
    { name: 'firmen', titel: t('pr.firmen', 'Meine Firmen'), inhalt: () => firmen(c), offen: promoter },
    { name: 'kalender', titel: t('kal.nav', 'VELUN-Kalender'), inhalt: () => liste(termine()), offen: drin },
    {
      name: 'meetings',
      titel: t('meet.produkt', 'VELUN Meeting'),
      inhalt: () => liste(meetings()),
      offen: drin,
    },
    { name: 'problem', titel: t('pm.titel', 'Problem melden'), inhalt: problemformular },
    { name: 'problem-archiv', titel: t('pm.archiv', 'Meine Meldungen'), inhalt: () => probleme(c) },
  ]
}

function links(c: Ruf): Teil {
  const meiner = promotercode(c)
  if (!meiner) return ''
  return html`<p><code>${meiner.code}</code></p>
    <p><code>${meiner.links.kunde}</code></p>
    <p><code>${meiner.links.start}</code></p>
    <img src="${meiner.qr.kunde}" alt="${t('bn.qr', 'QR-Code')}" width="240" />`
}

function zahlen(c: Ruf): Teil {
  const { klicks, registriert, zahlend, aktuell_monat_rappen, dieser_monat_rappen, team } = promoterVorteile(
    c.get('zustand'),
    c.get('ich').id,
  )
  return html`<p>
      ${t('vt.trichter', 'Klicks {k} → registriert {r} → zahlend {z}', { k: klicks, r: registriert, z: zahlend })}
    </p>
    <p>
      ${t('vt.monate', 'Letzter Monat: {betrag} · dieser Monat: {jetzt}', {
        betrag: geld(aktuell_monat_rappen),
        jetzt: geld(dieser_monat_rappen),
      })}
    </p>
    <p>
      ${t('vt.team', 'Team: {p2} Promoter (Stufe 1), {p3} (Stufe 2) · {k} Kunden', {
        p2: team.promoter_ebene2,
        p3: team.promoter_ebene3,
        k: team.kunden_ebene2 + team.kunden_ebene3,
      })}
    </p>`
}

function wettbewerb(c: Ruf): Teil {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const meine = meineRunde(zustand, ich)
  const { dabei, stand } = wettbewerbStand(zustand, ich)
  const letzte = letzteRunde(zustand, ich)
  // The places stay right, but after a block neither finds the other here.
  const name = (wer: string) =>
    blockiert(zustand, ich, wer) ? '–' : zustand.mitglieder[wer]?.konto.display_name
  const plaetze = (welche: Runde) =>
    html`<ol>
      ${rangliste(zustand, welche).map(({ wer, gesamt }) => html`<li>${name(wer)}: ${gesamt}</li>`)}
    </ol>`
  return html`<p>
      ${t('mc.regeln', 'Ein Monat, ein Ziel: 10 Punkte für jeden neuen Kunden, 30 für jeden neuen Promoter, 50 für die erste Zahlung. 10 Punkte sind 1 Euro wert.')}
      ${t('mc.neu', 'Neu ist, wer über deinen Code beitritt und die eigene Handynummer bestätigt hat.')}
    </p>
    ${
      dabei
        ? html`<p>${t('mc.stand', 'Du hast {n} Punkte.', { n: stand?.gesamt ?? 0 })}</p>
            ${plaetze(meine)}`
        : html`<form method="post" action="/promoter?formular=wettbewerb#wettbewerb">
            <button>${t('mc.mitmachen', 'Mitmachen ab {ab}', { ab: datum(meine.ab) })}</button>
          </form>`
    }
    ${
      letzte
        ? html`<h3>${t('mc.letzter', 'Letzter Monat: {n} Punkte = € {euro}', standIn(zustand, ich, letzte))}</h3>
            ${plaetze(letzte)}`
        : ''
    }`
}

const betrieb = (angaben: Angaben): Teil =>
  html`<form method="post" action="/promoter?formular=betrieb-melden#betrieb-melden">
    ${betriebsfelder(angaben)} ${haekchen('ja', t('pg.ja', 'Der Betrieb hat Ja gesagt und weiss, dass VELUN ihm schreibt.'))}
    <button>${t('pg.wz_knopf', 'Betrieb melden')}</button>
  </form>`

const gespraech = (): Teil =>
  html`<p>
      ${Object.entries(SPARTEN)
        .map(([sparte, [emoji]]) => `${emoji} ${t(`partner.hs.${sparte}`, sparte)}`)
        .join(' · ')}
    </p>
    <ul>
      <li>${t('pg.tipp_gast', 'Geh als Gast hin, und frag nach der Person, die entscheidet.')}</li>
      <li>${t('pg.tipp_zeigen', 'Zeig die Karte von VELUN: Wer ist schon dabei, und wo ist noch Platz?')}</li>
      <li>${t('pg.tipp_zeit', 'Lass den Link da, wenn gerade viel los ist. Niemand muss sofort Ja sagen.')}</li>
    </ul>
    <p><a href="/partner-werden">${t('pg.seite_knopf', 'Partner-Seite ansehen')}</a></p>
    <p><a href="/partner-portal">${t('pg.pipe_titel', 'Meine Partner')}</a></p>`
