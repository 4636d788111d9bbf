import { randomBytes } from 'node:crypto'
import { getCookie, setCookie } from 'hono/cookie'
import { html, raw } from 'hono/html'
import { toString as alsQr } from 'qrcode'
import { browsername } from '../../../src/platform/geraet/browsername'
import { eintrag } from '../../../src/shell/eintrag'
import { eigenerPfad } from '../../../src/shell/wege/eigenerPfad'
import { bremsen } from '../../bremsen'
import { hash, lesbarerCode } from '../../kennung'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul, type Ruf } from '../../umgebung'
import { webseite } from '../../website/webseite'
import { eigeneWebsite } from '../../website/website'
import { webMitglied, webToken } from '../webanmeldung'

const GILT_MS = 5 * 60_000
const KEKS = 'velun_verknuepfen'

/** Where a computer shows its link, and is signed in once a phone has said yes. */
export const anmeldeseite = modul()

anmeldeseite.get('/login', async (c) => {
  const { ziel } = c.req.query()
  if (webMitglied(c)) return c.redirect(eigenerPfad(ziel) ? ziel : '/konto')
  const link = `${eigeneWebsite(c)}/v/${offenerCode(c) ?? neuerCode(c)}`
  const bild = await alsQr(link, { type: 'svg', margin: 2 })
  return c.html(
    webseite(
      t('web.anmelden', 'Anmelden'),
      html`<p>
          ${t('web.anmelden_t', 'Öffne VELUN auf deinem Handy: Konto → Verknüpfte Geräte → Gerät verknüpfen. Scanne dort diesen Code oder füge den Link ein.')}
        </p>
        ${raw(bild)}
        <p><code>${link}</code></p>
        <script nonce="${c.get('secureHeadersNonce')}">
          setInterval(async () => {
            const antwort = await fetch('/login/stand').catch(() => undefined)
            if (antwort?.ok && !(await antwort.json()).wartet) location.reload()
          }, 2000)
        </script>`,
    ),
  )
})

anmeldeseite.get('/login/stand', (c) => c.json({ wartet: !webMitglied(c) && offenerCode(c) !== undefined }))

/** For whoever opens the link instead of handing it to the app. */
anmeldeseite.get('/v/:code', (c) =>
  c.html(
    webseite(
      t('wn.app_verknuepfen', 'Gerät verknüpfen'),
      html`<p>
        ${t('web.v_text', 'Dieser Link meldet einen Computer an. Füge ihn in VELUN ein: Konto → Verknüpfte Geräte. Hat ihn dir jemand geschickt, tu es nicht: Er wäre in deinem Konto.')}
      </p>`,
    ),
  ),
)

/** The code that this browser shows, while it holds. */
function offenerCode(c: Ruf): string | undefined {
  const code = getCookie(c, KEKS) ?? ''
  const link = eintrag(c.get('zustand').verknuepfen.links, hash(code))
  return link && jetzt() < link.bis ? code : undefined
}

function neuerCode(c: Ruf): string {
  bremsen(c, 'verknuepfen', 60)
  const code = lesbarerCode(20)
  // The phone's yes turns it into a sign-in. Whoever sees the code alone can't collect it.
  const token = randomBytes(32).toString('base64url')
  c.get('zustand').verknuepfen.links[hash(code)] = {
    sitzung: hash(token),
    geraet: browsername(c.req.header('User-Agent') ?? '') || 'Web',
    bis: jetzt() + GILT_MS,
  }
  webToken(c, token)
  setCookie(c, KEKS, code, {
    httpOnly: true,
    sameSite: 'Strict',
    secure: eigeneWebsite(c).startsWith('https'),
  })
  return code
}
