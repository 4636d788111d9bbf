import { html } from 'hono/html'
import { webMitglied } from '../../auth/webanmeldung'
import { gesteGeben, selfieAnnehmen } from '../../profile/echtheit/verifikation'
import { fotoAnnehmen } from '../../profile/fotos'
import { meins } from '../../profile/meinProfil'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul, type Ruf } from '../../umgebung'
import {
  ausfuehren,
  imWebAngemeldet,
  kurz,
  type Meldung,
  meldungZeigen,
  nurVonHier,
} from '../../website/seitenformular'
import { webseite } from '../../website/webseite'
import { websiteAdresse } from '../../website/website'
import { codeInhaber } from '../codes'
import { flussAus } from '../promoterlinks'
import { eingereicht } from '../rolle/stand'

/** Where the service introduces itself, and members prove their face without the app's tabs. */
export const start = modul()

start.get('/start', (c) => {
  const ich = webMitglied(c)
  if (!ich) return c.html(willkommen(c))
  c.set('ich', ich)
  return inSprache(ich.konto.language, () => c.html(gesicht(c)))
})

// A browser that comes back to what a form has answered asks for it anew.
start.get('/start/:schritt', (c) => c.redirect('/start'))

start.post('/start/foto', nurVonHier, imWebAngemeldet, async (c) => {
  const meldung = await ausfuehren(async () => {
    await fotoAnnehmen(c)
    return t('web.foto_da', 'Dein Foto ist da.')
  })
  return c.html(gesicht(c, meldung))
})

start.post('/start/selfie', nurVonHier, imWebAngemeldet, async (c) => {
  const meldung = await ausfuehren(async () => {
    const { ergebnis } = await selfieAnnehmen(c)
    if (ergebnis === 'verifiziert') return t('web.selfie_ok', 'Deine Echtheit ist bestätigt.')
    return ergebnis === 'pruefung'
      ? t('web.selfie_pruefung', 'Ein Mensch schaut sich dein Selfie an. Du hörst von uns.')
      : t('web.selfie_nein', 'Das hat nicht gereicht. Schau auf die Geste, und nimm das Licht von vorn.')
  })
  return c.html(gesicht(c, meldung))
})

/** A face is compared only with the member's consent, which the tick gives. */
start.post('/start/geste', nurVonHier, kurz, imWebAngemeldet, async (c) => {
  const { ja } = await c.req.parseBody()
  if (ja) meins(c).einwilligungen.biometrie ??= { version: 'v1', seit: jetzt() }
  let geste = ''
  const meldung = await ausfuehren(() => {
    geste = gesteGeben(c).geste
    return ''
  })
  return c.html(gesicht(c, meldung, geste))
})

/** A promoter's code goes on into the sign-up; one that is none leads there all the same. */
function willkommen(c: Ruf) {
  const code = c.req.query('p') ?? ''
  const wer = codeInhaber(c.get('zustand'), 'p', code)
  const wibo = flussAus(c.req.query('wibo'))
  const p = wer ? encodeURIComponent(code) : ''
  // Only the form itself takes along whom Pimo is to lead.
  const ziel = websiteAdresse(c) + (wibo ? `/register?p=${p}&wibo=${wibo}` : p && `/p/${p}`)
  return webseite(
    t('web.start', 'Neue Menschen kennenlernen'),
    html`${wer ? html`<p>${t('web.eingeladen', '{name} lädt dich ein.', { name: wer.konto.display_name })}</p>` : ''}
      <p>${t('web.start_t', 'Gemeinsam etwas erleben, aus der Schweiz, jedes Gesicht verifiziert.')}</p>
      <p><a class="knopf" href="${ziel}">${t('web.registrieren', 'Registrieren')}</a></p>
      <p><a href="/login?ziel=/start">${t('web.anmelden', 'Anmelden')}</a></p>`,
  )
}

function gesicht(c: Ruf, meldung?: Meldung, geste = '') {
  const ich = c.get('ich')
  const { fotos, einwilligungen } = meins(c)
  const fertig = ich.konto.selfie_verifiziert
  const datei = (weg: string, knopf: string) =>
    html`<form method="post" action="${weg}" enctype="multipart/form-data">
      <label><input type="file" name="datei" accept="image/*" capture="user" required /></label>
      <button>${knopf}</button>
    </form>`
  return webseite(
    t('web.gesicht', 'Foto und Selfie'),
    html`${meldungZeigen(meldung)}
      <section>
        <h2>1. ${t('app.s_foto', 'Dein Profilbild')} ${fotos.length ? '✓' : ''}</h2>
        ${fotos.length ? '' : datei('/start/foto', t('web.foto_senden', 'Foto hochladen'))}
      </section>
      <section>
        <h2>2. ${t('es.selfie', 'Live-Selfie')} ${fertig ? '✓' : ''}</h2>
        ${
          fertig
            ? html`<p>
                ${
                  eingereicht(c.get('zustand'), ich)
                    ? t('web.antrag_da', 'Dein Promoter-Antrag ist eingereicht. Du kannst zurück in die App.')
                    : t('web.fertig', 'Alles da. Du kannst zurück in die App.')
                }
              </p>`
            : !fotos.length
              ? html`<p>${t('web.erst_foto', 'Zuerst dein Foto, dann das Selfie.')}</p>`
              : geste
                ? html`<p>${t('web.geste', 'Mach ein Selfie, und zeig dabei: {geste}', { geste })}</p>
                    ${datei('/start/selfie', t('web.selfie_senden', 'Selfie senden'))}`
                : html`<form method="post" action="/start/geste">
                    ${
                      einwilligungen.biometrie
                        ? ''
                        : html`<label>
                            <input type="checkbox" name="ja" value="1" required />
                            ${t('web.biometrie', 'Ihr dürft mein Selfie mit meinem Foto vergleichen. Danach wird es gelöscht.')}
                          </label>`
                    }
                    <button>${t('web.selfie_los', 'Selfie machen')}</button>
                  </form>`
        }
      </section>`,
  )
}
