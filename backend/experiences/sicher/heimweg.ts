import type { Sicher } from '../../../src/experiences/typen'
import { notrufe } from '../../../src/shell/notruf'
import { Abweisung } from '../../Abweisung'
import { senden } from '../../auth/ausgang'
import { TAG } from '../../bremsen'
import type { NurLesbar } from '../../lager/beobachten'
import { verzeichnis } from '../../lager/verzeichnis'
import { text, wahr } from '../../lesen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { vertrauensperson } from '../../mitteilungen/vertrauensperson'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { hier } from '../hier'
import { laeuft } from '../sichtbar'
import { belegt, istDabei } from '../teilnehmen'
import type { Ereignis, Heimweg } from '../typen'
import { angaben } from './angaben'

const STUNDE = 3600_000

/** So long after the question a member may take to answer, before whom they trust hears of it. */
const ANTWORT_MS = 3 * STUNDE
/** So long the way home may take somebody who goes before the others. */
const HEIMWEG_MS = STUNDE

const KEINER: Heimweg = { an: false, email: '', mail: false }

const mitNetz = verzeichnis<Ereignis>(({ sicher }) => Object.keys(sicher))

/** Whom they have named last, at whatever experience: a new one needs no typing, in which one slips. */
function zuletztGenannt({ experiences }: Zustand, ich: string): string {
  const netze = mitNetz(experiences.erlebnisse, ich).flatMap(([, { sicher }]) => sicher[ich] ?? [])
  return netze.reduce(
    (bisher, netz) => (netz.email && (netz.seit ?? 0) >= (bisher.seit ?? 0) ? netz : bisher),
    KEINER,
  ).email
}

export function heimweg(zustand: Zustand, ich: string, eines: NurLesbar<Ereignis>): Sicher {
  const { an, email, mail, bestaetigt = false, gemailt = false } = eines.sicher[ich] ?? KEINER
  const dabei = laeuft(eines) && istDabei(eines, ich)
  return {
    teilen: dabei,
    checkin: an && !bestaetigt && jetzt() < eines.ende + TAG,
    bestaetigt,
    checkin_moeglich: dabei,
    vertrauensperson: mail,
    meine_vertrauensperson: email || zuletztGenannt(zustand, ich),
    gemailt,
  }
}

/** Lets somebody whom a member trusts know where they are, and whether they got home well. */
export const sicher = modul()

sicher.post('/me/erlebnisse/:id/treffen-teilen', async (c) => {
  const { an: genannt } = await koerper<{ an: string }>(c)
  const { zustand, ich, eines } = hier(c)
  if (!istDabei(eines, ich) || !laeuft(eines)) throw nichtDabei()
  const an = vertrauensperson(c, genannt)
  const bisher = eines.sicher[ich] ?? KEINER
  eines.sicher[ich] = {
    ...{ ...bisher, email: an, seit: jetzt() },
    geteilt: [...new Set([...(bisher.geteilt ?? []), an])],
  }
  senden(zustand, {
    an,
    kanal: 'email',
    text: zuZweit(eines)
      ? t(
          'mail.zu_zweit',
          '{ich} hat ein Treffen und möchte, dass du davon weisst. Wann: {wann}. Wo: {wo}.',
          angaben(zustand, ich, eines),
        )
      : t(
          'mail.erlebnis',
          '{ich} trifft sich mit einer Gruppe und möchte, dass du davon weisst. Wann: {wann}. Wo: {wo}.',
          angaben(zustand, ich, eines),
        ),
  })
  return c.json({ ok: true })
})

sicher.put('/me/erlebnisse/:id/checkin', async (c) => {
  const { an, vertrauensperson: mit, an_email } = await koerper<Record<string, unknown>>(c)
  const { ich, eines } = hier(c)
  if (!istDabei(eines, ich) || !laeuft(eines)) throw nichtDabei()
  const mail = wahr(an) && wahr(mit)
  const email = mail ? vertrauensperson(c, an_email) : text(an_email).trim().slice(0, 120)
  const { geteilt } = eines.sicher[ich] ?? {}
  eines.sicher[ich] = { an: wahr(an), mail, email, seit: jetzt(), ...(geteilt && { geteilt }) }
  return c.json({ ok: true })
})

sicher.post('/me/erlebnisse/:id/angekommen', (c) => {
  const { zustand, ich, eines } = hier(c)
  const seiner = eines.sicher[ich]
  if (!seiner?.an) throw nichtDabei()
  // Else the way home would be without a net.
  if (eines.start > jetzt()) {
    throw new Abweisung(409, t('abw.noch_nicht_los', 'Das bestätigst du, sobald es begonnen hat.'))
  }
  if (seiner.gemailt && !seiner.bestaetigt) {
    const { ich: name } = angaben(zustand, ich, eines)
    const worte = t('mail.doch_angekommen', '{ich} hat jetzt bestätigt, gut angekommen zu sein.', {
      ich: name,
    })
    senden(zustand, { an: seiner.email, kanal: 'email', text: worte })
  }
  seiner.bestaetigt = true
  return c.json({ ok: true })
})

const nichtDabei = () => new Abweisung(409, t('abw.nicht_dabei', 'Das geht nur, solange du dabei bist.'))

/** Two at most: nobody else is around them. */
const zuZweit = (eines: NurLesbar<Ereignis>): boolean => belegt(eines) <= 2

/** Asks who should be home by now, and tells whom the member trusts when no answer comes. */
export function heimwegeFaellig(zustand: Zustand, id: string, eines: NurLesbar<Ereignis>): void {
  for (const [wer, netz] of Object.entries(eines.sicher)) {
    const { an, allein = eines.ende, gefragt, bestaetigt, mail, email, gemailt } = netz
    const seiner = () => zustand.experiences.erlebnisse[id]?.sicher[wer]
    if (!an || bestaetigt || gemailt || jetzt() < Math.min(eines.ende, allein + HEIMWEG_MS)) continue
    if (!gefragt) {
      Object.assign(seiner() ?? {}, { gefragt: jetzt() })
      mitteilen(zustand, wer, { art: 'erlebnis.angekommen', erlebnis_id: id }, () =>
        t('push.angekommen', 'Gut angekommen? Tippe hier und bestätige es.'),
      )
    } else if (mail && jetzt() - gefragt >= ANTWORT_MS) {
      Object.assign(seiner() ?? {}, { gemailt: true })
      const worte = () => alarm(zustand, wer, eines)
      const { language } = zustand.mitglieder[wer]?.konto ?? {}
      senden(zustand, { an: email, kanal: 'email', text: inSprache(language, worte) })
    }
  }
}

/** What somebody reads in the middle of the night: where to look, and what to do when nobody answers. */
function alarm(zustand: Zustand, wer: string, eines: NurLesbar<Ereignis>): string {
  const werte = angaben(zustand, wer, eines)
  const frage = zuZweit(eines)
    ? t(
        'mail.zu_zweit_still',
        '{ich} hatte ein Treffen und hat noch nicht bestätigt, gut angekommen zu sein. Frag bitte kurz nach. Wann: {wann}. Wo: {wo}.',
        werte,
      )
    : t(
        'mail.angekommen',
        '{ich} war mit einer Gruppe unterwegs und hat noch nicht bestätigt, gut angekommen zu sein. Frag bitte kurz nach. Wann: {wann}. Wo: {wo}.',
        werte,
      )
  const [{ nummer = '112' } = {}] = notrufe(zustand.mitglieder[wer]?.konto.country ?? 'CH')
  const sonst = t(
    'mail.nicht_erreicht',
    'Erreichst du {ich} nicht und machst dir Sorgen, ruf die Polizei an: {nummer}.',
    { ich: werte.ich, nummer },
  )
  return `${frage} ${sonst}`
}
