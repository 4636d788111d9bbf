import type { Ergaenzung, KontoAntwort, KontoErgebnis, Kontofrage } from '../../../src/auth/typen'
import { eintrag } from '../../../src/shell/eintrag'
import { Abweisung } from '../../Abweisung'
import { hash } from '../../kennung'
import { text, wahr } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { personVergessen } from '../../mitteilungen/personVergessen'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import { anmeldungZu, koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { senden } from '../ausgang'
import { codeEinloesen } from '../codes'
import { langeWeg } from '../nummer/mitNummer'
import { nummerGeben, nummerNehmen } from '../nummer/nummerGeben'
import { erneuern } from '../sitzungen'
import { vornameVerlangen } from '../vorname'
import { anbieten, angeboteAblehnen, codeErneuern, kontoBeweis } from './angebot'
import { ergaenzungBeginnen } from './ergaenzung'
import { fragenId, fremdMerken, zweitesKonto } from './frage'
import { vereinen } from './vereinen'

/** How two accounts of one person become one. */
export const zusammen = modul()

zusammen.get('/me/konto-frage', (c) => {
  const ich = c.get('ich')
  const anderes = zweitesKonto(c.get('zustand'), ich)
  return c.json<Kontofrage>({
    frage: anderes
      ? {
          id: fragenId(ich, anderes),
          text: t('az.frage', 'Hast du noch ein VELUN-Konto?'),
          erklaerung: t(
            'az.erklaerung',
            'In einem zweiten Konto wurde deine Handynummer eingetragen. Gehört es dir, führen wir beide zusammen. Zur Sicherheit schicken wir einen Code an die E-Mail-Adresse dieses Kontos.',
          ),
        }
      : null,
  })
})

zusammen.post('/me/konto-frage/:id/code', (c) => {
  const anderes = zweitesKonto(c.get('zustand'), c.get('ich'), c.req.param('id'))
  if (!anderes) throw new Abweisung(404, t('abw.fehlt', 'Das gibt es nicht (mehr).'))
  return c.json(anbieten(c, anderes, { gefragt: true, code: true }))
})

zusammen.post('/me/konto-frage/:id/nein', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const anderes = zweitesKonto(zustand, ich, c.req.param('id'))
  if (anderes) fremdMerken(zustand, ich, anderes)
  // The other side may hold the code that has just been read on the member's phone.
  angeboteAblehnen(zustand, ich.id)
  return c.json({ ok: true })
})

zusammen.post('/me/konto-zusammenfuehren', async (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const { token, ja, code } = await koerper<KontoAntwort>(c)
  const { schluessel, angebot, anderes } = offenes(c, token)

  if (!angebot || !anderes) {
    if (wahr(ja)) throw zuSpaet()
    // A no must always be possible, or the question could not be closed.
    return c.json<KontoErgebnis>({ text: allesBleibt(), zusammengefuehrt: false })
  }

  // Answered, it is no news any more.
  personVergessen(zustand, anderes.id, ich.id, 'konto.vereinen')
  if (wahr(ja)) {
    if (angebot.code) codeEinloesen(c, kontoBeweis(angebot), code)
    else {
      if (angebot.vorname) vornameVerlangen(zustand, anderes, code)
      vereintMelden(zustand, anderes)
    }
    const vorher = [ich, anderes].flatMap(({ konto, nummer }) => [konto.email, nummer])
    const eines = vereinen(c.get('lager'), ich, anderes, {
      nummer: angebot.nummer,
      anmeldung: anmeldungZu(c),
    })
    return c.json<KontoErgebnis>({
      ...erneuern(c, eines),
      text: [
        t('az.fertig', 'Deine Konten sind jetzt eines. Alle Chats und Freunde sind da.'),
        ...wegeDanach(eines, vorher),
      ].join(' '),
      zusammengefuehrt: true,
    })
  }

  delete zustand.einkonto.angebote[schluessel]
  fremdMerken(zustand, ich, anderes)
  if (angebot.gefragt) return c.json<KontoErgebnis>({ text: allesBleibt(), zusammengefuehrt: false })
  // Else the other account would be asked whether this one is theirs.
  if (angebot.nummer === ich.nummer_neu) delete ich.nummer_neu
  // The number has passed on to the member. Its former owner still gets in by e-mail, if at all.
  const frei = angebot.nummer && langeWeg(anderes)
  if (angebot.nummer && frei) {
    nummerNehmen(anderes)
    nummerGeben(ich, angebot.nummer)
  }
  return c.json<KontoErgebnis>({
    text: nein(Boolean(angebot.nummer), Boolean(frei)),
    zusammengefuehrt: false,
  })
})

zusammen.post('/me/konto-zusammenfuehren/code', async (c) => {
  const { angebot, anderes } = offenes(c, (await koerper<Pick<KontoAntwort, 'token'>>(c)).token)
  if (!angebot || !anderes) throw zuSpaet()
  codeErneuern(c, angebot, anderes)
  return c.json({ ok: true })
})

zusammen.post('/me/vervollstaendigen', async (c) =>
  c.json(await ergaenzungBeginnen(c, await koerper<Ergaenzung>(c))),
)

/** The number may have been proved on an open phone, and the notice of it is gone: the address still tells its owner. */
function vereintMelden(zustand: Zustand, { konto: { email: an, language } }: Mitglied): void {
  if (!an) return
  const worte = () =>
    t(
      'konto.vereint_mail',
      'Dein VELUN-Konto ist jetzt Teil eines anderen, mit allen Chats. Warst du das nicht, schreib uns bitte gleich.',
    )
  senden(zustand, { an, kanal: 'email', text: inSprache(language, worte) })
}

/** An account has one address and one number: of two, the member hears which one leads in from now on. */
const wegeDanach = ({ konto, nummer }: Mitglied, vorher: (string | null)[]): string[] =>
  [konto.email, nummer].flatMap((gilt) => {
    const alt = vorher.find((einer) => einer && einer !== gilt && einer.includes('@') === gilt?.includes('@'))
    return gilt && alt
      ? [t('az.fertig_weg', 'Anmelden kannst du dich jetzt mit {gilt}, nicht mehr mit {alt}.', { gilt, alt })]
      : []
  })

/** The member's offer, as long as it can be accepted. */
function offenes(c: Ruf, token: unknown) {
  const zustand = c.get('zustand')
  const schluessel = hash(text(token))
  const angebot = eintrag(zustand.einkonto.angebote, schluessel)
  const anderes = eintrag(zustand.mitglieder, angebot?.anderes)
  // The proof is of the number: it opens no account that has given that one up since.
  const gilt =
    angebot?.wer === c.get('ich').id &&
    jetzt() <= angebot.bis &&
    (!angebot.nummer || angebot.nummer === anderes?.nummer)
  return gilt ? { schluessel, angebot, anderes } : { schluessel }
}

const zuSpaet = () =>
  new Abweisung(400, t('abw.angebot_alt', 'Das ist zu lange her. Bitte beginne noch einmal.'))

const allesBleibt = () => t('az.bleibt', 'Alles bleibt, wie es ist.')

function nein(nummer: boolean, frei: boolean) {
  if (frei) return t('az.nein_frei', 'Alles klar. Die Nummer gehört jetzt zu deinem Konto.')
  return nummer
    ? t(
        'az.nein_nummer',
        'Alles bleibt, wie es ist. Die Nummer gehört weiter zum anderen Konto: Für dieses brauchst du eine eigene.',
      )
    : t('az.nein_email', 'Alles bleibt, wie es ist. Für dieses Konto brauchst du eine andere E-Mail-Adresse.')
}
