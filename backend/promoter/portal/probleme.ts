import { html } from 'hono/html'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { finden } from '../../finden'
import { neueId } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import { text } from '../../lesen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { tagUm } from '../../tage'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import { modul, type Ruf } from '../../umgebung'
import { datum } from './programm'

const TEXT_MAX = 2000

/** Something that doesn't work, as a promoter has told it. */
export interface Problem {
  von: string
  text: string
  wann: number
  antwort?: string
}

export function problemMelden(c: Ruf, eingabe: unknown): string {
  const worte = text(eingabe).trim().slice(0, TEXT_MAX)
  if (!worte) throw new Abweisung(400, t('abw.problem', 'Was klappt nicht? Ein Satz genügt.'))
  bremsen(c, 'problem', 10)
  const [{ probleme }, von] = [c.get('zustand').promoter, c.get('ich').id]
  // The form may have been sent twice.
  const schon = Object.values(nurLesen(probleme)).some(
    (eines) => eines.von === von && eines.text === worte && !eines.antwort,
  )
  if (!schon) probleme[neueId()] = { von, text: worte, wann: jetzt() }
  return t('pm.danke', 'Danke. Wir schauen es uns an und antworten dir hier.')
}

export const problemformular = ({ text = '' }: Record<string, unknown>) =>
  html`<form method="post" action="/promoter?formular=problem#problem">
    <label>${t('pm.frage', 'Was klappt nicht?')}<textarea name="text" rows="4" maxlength="${TEXT_MAX}" required>${String(text)}</textarea></label>
    <button>${t('pm.titel', 'Problem melden')}</button>
  </form>`

/** What the member has reported, and the answers; the newest first. */
export function probleme(c: Ruf) {
  const meine = Object.values(nurLesen(c.get('zustand').promoter.probleme))
    .filter(({ von }) => von === c.get('ich').id)
    .sort((a, b) => b.wann - a.wann)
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

export const problemRouten = modul()

problemRouten.post('/problem/:id', (c) => {
  const zustand = c.get('zustand')
  const problem = finden(zustand.promoter.probleme, c.req.param('id'))
  const worte = () => t('pm.behoben', 'Danke für deine Meldung: Das ist behoben.')
  problem.antwort = inSprache(zustand.mitglieder[problem.von]?.konto.language, worte)
  mitteilen(zustand, problem.von, { art: 'promoter.problem', ziel: '/promoter#problem-archiv' }, worte)
  return c.redirect('/dev')
})

/** Stands in for the people who look after what promoters report. */
export function problemeZeigen(c: Ruf) {
  const { mitglieder, promoter } = c.get('zustand')
  const offene = Object.entries(nurLesen(promoter.probleme)).filter(([, { antwort }]) => !antwort)
  if (!offene.length) return ''
  return html`<h2>Gemeldete Probleme</h2>
    ${offene.map(
      ([id, { von, text }]) => html`<form method="post" action="/dev/problem/${id}">
        ${mitglieder[von]?.konto.display_name}: ${text} <button>Behoben</button>
      </form>`,
    )}`
}
