import { html } from 'hono/html'
import { hatProfil } from '../../src/shell/konto/hatProfil'
import { finden } from '../finden'
import { mitteilen } from '../mitteilungen/mitteilen'
import { t } from '../texte'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { bildAntwort } from './bildAntwort'
import { bildAbgelehnt } from './echtheit/stand'
import { freigegebeneFotos } from './hauptfoto'
import type { Foto } from './typen'

/** What the review can find. */
const BEFUNDE: Record<string, { knopf: string } & Pick<Foto, 'status' | 'mangel'>> = {
  gut: { knopf: 'Freigeben', status: 'approved' },
  niemand: { knopf: 'Niemand zu sehen', status: 'rejected', mangel: 'niemand' },
  kind: { knopf: 'Kind im Bild', status: 'rejected', mangel: 'kind' },
  logo: { knopf: 'Ist ein Logo', status: 'rejected', mangel: 'logo' },
}

/** Stands in for the people who look at new photos. */
export const fotopruefung = modul()

const offene = ({ profile }: Zustand) =>
  Object.entries(profile).flatMap(([mitglied, { fotos }]) =>
    fotos.filter(({ status }) => status === 'review').map((foto) => ({ mitglied, foto })),
  )

const offenes = (zustand: Zustand, datei: string) =>
  finden(Object.fromEntries(offene(zustand).map((eines) => [eines.foto.datei, eines])), datei)

fotopruefung.get('/fotos/:datei', (c) =>
  bildAntwort(c, offenes(c.get('zustand'), c.req.param('datei')).foto.datei),
)

fotopruefung.post('/fotos/:datei/:befund', (c) => {
  const { knopf, ...ergebnis } = finden(BEFUNDE, c.req.param('befund'))
  const zustand = c.get('zustand')
  const { mitglied, foto } = offenes(zustand, c.req.param('datei'))
  const erstes = !freigegebeneFotos(zustand, mitglied).length
  Object.assign(foto, ergebnis)
  // What the selfie was compared with shows somebody else.
  if (ergebnis.status === 'rejected' && zustand.profile[mitglied]?.fotos[0]?.id === foto.id) {
    bildAbgelehnt(zustand, c.get('lager').dateien, finden(zustand.mitglieder, mitglied))
  }
  const gut = ergebnis.status === 'approved'
  if (erstes || !gut) sagen(zustand, mitglied, gut)
  return c.redirect('/dev')
})

/** Ends the wait of whoever has no other photo to be seen with, and leads on to what is next; a refusal all hear of. */
function sagen(zustand: Zustand, wer: string, gut: boolean): void {
  const { konto } = finden(zustand.mitglieder, wer)
  if (!gut) {
    mitteilen(zustand, wer, { art: 'foto', ziel: '/profil?zu=foto' }, () =>
      t('push.foto_nein', 'Dieses Foto können wir nicht zeigen. Nimm bitte eines, auf dem man dich erkennt.'),
    )
  } else if (!hatProfil(konto)) {
    mitteilen(zustand, wer, { art: 'foto', ziel: '/profil' }, () =>
      t('push.foto_ja', 'Dein Foto ist freigegeben.'),
    )
  } else if (konto.selfie_verifiziert) {
    mitteilen(zustand, wer, { art: 'foto', ziel: '/entdecken' }, () =>
      t('push.foto_los', 'Dein Foto ist freigegeben: Jetzt kannst du Herzen verteilen.'),
    )
  } else {
    mitteilen(zustand, wer, { art: 'foto', ziel: '/profil?zu=verifikation' }, () =>
      t('push.foto_selfie', 'Dein Foto ist freigegeben. Noch ein Selfie, und du kannst Herzen verteilen.'),
    )
  }
}

const neueLogos = ({ profile }: Zustand) =>
  Object.entries(profile).flatMap(([mitglied, { firmenlogo, firmenlogo_neu }]) =>
    firmenlogo && firmenlogo_neu ? [{ mitglied, firmenlogo }] : [],
  )

const neuesLogo = (zustand: Zustand, wer: string) =>
  finden(Object.fromEntries(neueLogos(zustand).map((eines) => [eines.mitglied, eines])), wer).firmenlogo

fotopruefung.get('/logos/:wer', (c) => bildAntwort(c, neuesLogo(c.get('zustand'), c.req.param('wer'))))

fotopruefung.post('/logos/:wer/:antwort{ja|nein}', (c) => {
  const zustand = c.get('zustand')
  const { wer, antwort } = c.req.param()
  const logo = neuesLogo(zustand, wer)
  const ja = antwort === 'ja'
  if (!ja) c.get('lager').dateien.loeschen(logo)
  Object.assign(finden(zustand.profile, wer), { firmenlogo: ja ? logo : null, firmenlogo_neu: false })
  mitteilen(zustand, wer, { art: 'firmenlogo', ziel: '/profil' }, () =>
    ja
      ? t('profil.firmenlogo_ok', 'Dein Firmenlogo ist geprüft und steht jetzt als Profilbild.')
      : t(
          'push.firmenlogo_nein',
          'Dieses Bild können wir nicht als Firmenlogo zeigen. Nimm bitte ein anderes.',
        ),
  )
  return c.redirect('/dev')
})

const logosTeil = (zustand: Zustand) =>
  neueLogos(zustand).map(
    ({ mitglied }) =>
      html`<h2>Neues Firmenlogo</h2>
        <p><img src="/dev/logos/${mitglied}" alt="" height="160" /> ${mitglied}
          <form method="post" action="/dev/logos/${mitglied}/ja"><button>Freigeben</button></form>
          <form method="post" action="/dev/logos/${mitglied}/nein"><button>Ist kein Logo</button></form>
        </p>`,
  )

export function fotopruefungTeil(zustand: Zustand) {
  const fotos = offene(zustand)
  if (!fotos.length) return html`${logosTeil(zustand)}`
  return html`${logosTeil(zustand)}
    <h2>Neue Fotos</h2>
    <table>
      ${fotos.map(
        ({ mitglied, foto: { datei } }) =>
          html`<tr><td><img src="/dev/fotos/${datei}" alt="" height="160" /></td><td>${mitglied}</td><td>${Object.entries(
            BEFUNDE,
          ).map(
            ([befund, { knopf }]) =>
              html`<form method="post" action="/dev/fotos/${datei}/${befund}"><button>${knopf}</button></form> `,
          )}</td></tr>`,
      )}
    </table>`
}
