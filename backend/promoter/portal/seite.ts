import { html } from 'hono/html'
import { geld } from '../../../src/promoter/geld'
import { blockiert } from '../../chats/chat'
import { SPARTEN } from '../../partner/sparten'
import { tagUm, uhrUm } from '../../tage'
import { sprache, t } from '../../texte'
import type { Anfrage } from '../../umgebung'
import { type Meldung, meldungZeigen } from '../../website/seitenformular'
import { webseite } from '../../website/webseite'
import { meineRunde, rangliste, wettbewerbStand } from '../bereich/wettbewerb'
import { betriebsfelder } from '../betriebe/felder'
import { type Programmpunkt, termine } from '../kalender/termine'
import { promotercode } from '../promoterlinks'
import { darfHinein, istPromoter, promoterstand, rolleVon } from '../rolle/stand'
import { promoterVorteile } from '../vorteile'
import { verdeckt } from './iban'
import { meineProbleme } from './probleme'

type Teil = ReturnType<typeof html> | ''

/** What has become of a form; what was refused stays in it. */
interface Antwort {
  formular: string
  meldung: Meldung
  angaben: Angaben
}

type Angaben = Record<string, unknown>

/** The whole portal; the app leads to its parts by their names. */
export function portalseite(c: Anfrage, antwort?: Antwort) {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const promoter = istPromoter(zustand, ich.id)
  const drin = darfHinein(zustand, ich)
  const teil = (name: string, titel: string, inhalt: (angaben: Angaben) => Teil) => {
    const meine = antwort?.formular === name ? antwort : undefined
    return html`<section id="${name}">
      <h2>${titel}</h2>
      ${meldungZeigen(meine?.meldung)} ${inhalt(meine?.angaben ?? {})}
    </section>`
  }
  return webseite(
    t('app.pr_titel', 'Promoter-Portal'),
    html`<p>${ich.konto.display_name}</p>
      ${promoter ? teil('links', t('pr.links', 'Dein Code und deine Links'), () => links(c)) : teil('antrag', t('pr.antrag', 'Antrag und Vertrag'), () => antrag(c))}
      ${
        // What somebody has earned is paid after the end of the contract too.
        promoter || rolleVon(zustand, ich.id)?.auszahlung
          ? [
              teil('auszahlungsdaten', t('es.iban', 'Adresse & IBAN'), (angaben) => auszahlung(c, angaben)),
              teil('team', t('pr.team', 'Team und Abrechnung'), () => zahlen(c)),
            ]
          : ''
      }
      ${
        promoter
          ? [
              teil('wettbewerb', t('mc.titel', 'Meeting-Challenge'), () => wettbewerb(c)),
              teil('betrieb-melden', t('pg.wz_knopf', 'Betrieb melden'), betrieb),
              teil('partner-gewinnen', t('pg.nav', 'Partner gewinnen'), gespraech),
            ]
          : ''
      }
      ${
        drin
          ? [
              teil('kalender', t('kal.nav', 'VELUN-Kalender'), () => liste(termine())),
              teil('meetings', t('meet.produkt', 'VELUN Meeting'), () => liste(meetings())),
            ]
          : ''
      }
      ${teil('problem', t('pm.titel', 'Problem melden'), problem)}
      ${teil('problem-archiv', t('pm.archiv', 'Meine Meldungen'), () => probleme(c))}`,
  )
}

export const meetings = () => termine().filter(({ gruppe }) => gruppe === 'webinare')

const feld = (name: string, titel: string, wert: unknown = '') =>
  html`<label>${titel}<input name="${name}" value="${String(wert)}" required /></label>`

const haekchen = (name: string, inhalt: unknown) =>
  html`<label><input type="checkbox" name="${name}" value="1" required /> ${inhalt}</label>`

const vertragHaken = () =>
  haekchen(
    'vertrag',
    html`${t('hw.vertrag_selbst_haken', 'Ich habe den Promoter-Vertrag gelesen.')}
      <a href="/promoter/vertrag" target="_blank">${t('pr.vertrag', 'Promoter-Vertrag')}</a>`,
  )

function antrag(c: Anfrage): Teil {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const stand = promoterstand(zustand, ich)
  if (stand === 'gesperrt') return html`<p>${t('pr.gesperrt', 'Deine Promoter-Rolle ist gesperrt.')}</p>`
  if (rolleVon(zustand, ich.id)?.stand === 'beantragt') {
    return stand === 'antrag_offen'
      ? html`<p>${t('pr.eingereicht', 'Dein Antrag ist eingereicht. Wir melden uns.')}</p>`
      : html`<p>${t('rolle.vorgemerkt', 'Dein Antrag ist vorgemerkt ✓ — es fehlt nur noch dein Selfie.')}</p>
          <p><a class="knopf" href="/start">${t('rolle.gesicht', 'Gesicht jetzt bestätigen')}</a></p>`
  }
  return html`<p>
      ${t('pr.antrag_t', 'Du empfiehlst VELUN und verdienst an den Zahlungen deiner Kunden mit. Kein Einstiegsgeld, kein Mindestumsatz.')}
    </p>
    <form method="post" action="/promoter?formular=antrag#antrag">
      ${vertragHaken()} ${haekchen('volljaehrig', t('pr.selbst', 'Ich bin volljährig und arbeite auf eigene Rechnung.'))}
      <button>${t('pr.antrag_senden', 'Antrag einreichen')}</button>
    </form>`
}

function links(c: Anfrage): Teil {
  const meiner = promotercode(c)
  if (!meiner) return ''
  return html`<p><code>${meiner.code}</code></p>
    <p><code>${meiner.links.kunde}</code></p>
    <p><code>${meiner.links.start}</code></p>
    <img src="${meiner.qr.kunde}" alt="${t('bn.qr', 'QR-Code')}" width="240" />`
}

function auszahlung(c: Anfrage, { name, strasse, ort, iban }: Angaben): Teil {
  const meine = rolleVon(c.get('zustand'), c.get('ich').id)?.auszahlung
  return html`${meine ? html`<p>${meine.name}, ${meine.strasse}, ${meine.ort}<br />${verdeckt(meine.iban)}</p>` : ''}
    <form method="post" action="/promoter?formular=auszahlungsdaten#auszahlungsdaten">
      ${feld('name', t('pr.name', 'Name'), name ?? meine?.name)}
      ${feld('strasse', t('pr.strasse', 'Strasse und Nummer'), strasse ?? meine?.strasse)}
      ${feld('ort', t('pr.ort', 'PLZ und Ort'), ort ?? meine?.ort)} ${feld('iban', 'IBAN', iban)} ${vertragHaken()}
      ${haekchen('richtig', t('pr.richtig', 'Das Konto gehört mir, und die Angaben stimmen.'))}
      <button>${t('g.speichern', 'Speichern')}</button>
    </form>`
}

function zahlen(c: Anfrage): Teil {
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

function wettbewerb(c: Anfrage): Teil {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  const meine = meineRunde(zustand, ich)
  const { dabei, stand } = wettbewerbStand(zustand, ich)
  // The places stay right, but after a block neither finds the other here.
  const name = (wer: string) =>
    blockiert(zustand, ich, wer) ? '–' : zustand.mitglieder[wer]?.konto.display_name
  return html`<p>
      ${t('mc.regeln', 'Ein Monat, ein Ziel: 10 Punkte für jeden neuen Kunden, 30 für jeden neuen Promoter, 50 für die erste Zahlung. 10 Punkte sind 1 Euro wert.')}
    </p>
    ${
      dabei
        ? html`<p>${t('mc.stand', 'Du hast {n} Punkte.', { n: stand?.gesamt ?? 0 })}</p>
            <ol>
              ${rangliste(zustand, meine).map(({ wer, gesamt }) => html`<li>${name(wer)}: ${gesamt}</li>`)}
            </ol>`
        : html`<form method="post" action="/promoter?formular=wettbewerb#wettbewerb">
            <button>${t('mc.mitmachen', 'Mitmachen ab {ab}', { ab: datum(meine.ab) })}</button>
          </form>`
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

export const liste = (alle: readonly Programmpunkt[]): Teil =>
  html`<ul>
    ${alle.map(
      ({ wann, titel, ort }) =>
        html`<li>
          ${'von' in wann ? datum(wann.von) : `${datum(tagUm(wann.start))} ${uhrUm(wann.start)}`}: ${titel}${ort ? `, ${ort}` : ''}
        </li>`,
    )}
  </ul>`

const datum = (tag: string): string =>
  new Date(tag).toLocaleDateString(sprache(), {
    timeZone: 'UTC',
    weekday: 'short',
    day: 'numeric',
    month: 'long',
  })

const problem = ({ text = '' }: Angaben): Teil =>
  html`<form method="post" action="/promoter?formular=problem#problem">
    <label>${t('pm.frage', 'Was klappt nicht?')}<textarea name="text" rows="4" maxlength="2000" required>${String(text)}</textarea></label>
    <button>${t('pm.titel', 'Problem melden')}</button>
  </form>`

function probleme(c: Anfrage): Teil {
  const meine = meineProbleme(c)
  if (!meine.length) return html`<p>${t('pm.keine', 'Du hast noch nichts gemeldet.')}</p>`
  return html`<ul>
    ${meine.map(
      ({ text, wann, antwort }) =>
        html`<li>
          ${datum(tagUm(wann))}: ${text}<br /><strong>${antwort ?? t('pm.offen', 'Wir sind dran.')}</strong>
        </li>`,
    )}
  </ul>`
}
