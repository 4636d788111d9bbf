import type { Posteingang } from '../../../src/chats/zeile/typen'
import { NACHRICHT_MAX } from '../../../src/pimo/grenzen'
import type { Fadennachricht, PimoFaden } from '../../../src/pimo/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { bremsen, TAG } from '../../bremsen'
import { textPruefen } from '../../chats/schreiben/textPruefen'
import { type NurLesbar, nurLesen } from '../../lager/beobachten'
import { text } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { abwesend, koerper, modul, type Ruf } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { nurHilfe } from '../gefahr/gefahr'
import { mitWink } from '../gefahr/hilfe'
import { winken } from '../gefahr/wink'
import { uebergeben } from '../support/uebergeben'
import type { Fadeneintrag } from '../typen'
import { auskunft } from './auskunft'
import { fadenVon, mitgliedSchreibt, pimoSchreibt } from './faden'
import { satz } from './saetze'

/** The companion's own line to the member. */
export const nachrichten = modul()

nachrichten.get('/me/pimo-faden', (c) => antwort(c))

nachrichten.post('/me/pimo-faden/gelesen', (c) => {
  if (!abwesend(c)) for (const eine of meiner(c).nachrichten) if (!eine.gelesen) eine.gelesen = true
  return c.json({ ok: true })
})

nachrichten.post('/me/pimo-faden/frage', async (c) => {
  const frage = textPruefen((await koerper<{ text: string }>(c)).text, NACHRICHT_MAX)
  bremsen(c, 'pimo fragen', 60)
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  mitgliedSchreibt(zustand, ich, frage)
  const { gefahr, thema, zuDir, plan } = auskunft(c, frage)
  const satz = thema ? `thema_${thema}` : plan ? 'plan' : 'unklar'
  if (nurHilfe(gefahr)) pimoSchreibt(zustand, ich, `hilfe_${gefahr}`, true)
  else pimoSchreibt(zustand, ich, satz, true, { ...zuDir, wink: Boolean(gefahr) && winken(meiner(c), frage) })
  return antwort(c)
})

nachrichten.post('/me/pimo-faden/aktion', async (c) => {
  const aktion = text((await koerper<{ aktion: string }>(c)).aktion)
  const zustand = c.get('zustand')
  const ich = c.get('ich').id
  const faden = meiner(c)
  const angeboten = faden.nachrichten.filter((eine) =>
    knoepfeVon(eine)?.some((knopf) => knopf.aktion === aktion),
  )
  if (!aktion || !angeboten.length) throw new Abweisung(404, t('abw.fehlt', 'Das gibt es nicht (mehr).'))
  const offen = angeboten.filter(({ getan }) => !getan.includes(aktion))
  // A second tap, or one whose reply was lost.
  if (!offen.length) return antwort(c)
  bremsen(c, 'pimo fragen', 60)
  if (aktion === 'mensch') {
    const frage =
      faden.nachrichten.findLast(({ satz: name }) => !name)?.text ??
      offen.map((eine) => worte(eine, c.get('ich'))).at(-1) ??
      ''
    const chat = uebergeben(zustand, c.get('ich'), frage)
    pimoSchreibt(zustand, ich, 'mensch', true, { ziel: `/entdecken?chat=${chat}` })
  }
  for (const eine of offen) eine.getan = [...eine.getan, aktion]
  if (aktion === 'erinnern') faden.erinnern = jetzt() + TAG
  if (aktion === 'ruhe') delete faden.erinnern
  if (aktion !== 'mensch') pimoSchreibt(zustand, ich, aktion, true)
  return antwort(c)
})

/** The companion's row in the inbox, once the two have met. */
export function pimoZeile({ pimo }: Zustand, ich: Mitglied): Posteingang['pimo'] {
  const { nachrichten: alle = [] } = nurLesen(pimo.faeden)[ich.id] ?? {}
  const letzte = alle.at(-1)
  return (
    letzte && {
      ungelesen: alle.filter(({ gelesen }) => !gelesen).length,
      wann: serverZeit(letzte.wann),
      text: worte(letzte, ich),
    }
  )
}

const meiner = (c: Ruf) => fadenVon(c.get('zustand'), c.get('ich').id)

function antwort(c: Ruf) {
  const { nachrichten: alle } = meiner(c)
  return c.json<PimoFaden>({
    nachrichten: alle.map((eine) => alsNachricht(eine, c.get('ich'))),
    ungelesen: alle.filter(({ gelesen }) => !gelesen).length,
  })
}

function alsNachricht(eine: Fadeneintrag, ich: Mitglied): Fadennachricht {
  const { id, satz: name = '', wann, gelesen, getan } = eine
  return {
    id,
    von: name ? 'pimo' : 'du',
    text: eine.wink ? mitWink(worte(eine, ich), ich) : worte(eine, ich),
    wann: serverZeit(wann),
    neu: !gelesen,
    knoepfe: knoepfeVon(eine)?.map((knopf) =>
      knopf.aktion ? { ...knopf, erledigt: getan.includes(knopf.aktion) } : knopf,
    ),
  }
}

const knoepfeVon = (eine: NurLesbar<Fadeneintrag>) => satz(eine.satz ?? '')?.knoepfe?.(eine)

const worte = ({ satz: name = '', text: genau }: NurLesbar<Fadeneintrag>, ich: Mitglied): string =>
  genau ?? satz(name)?.text(ich) ?? ''
