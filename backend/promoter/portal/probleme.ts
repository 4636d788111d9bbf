import { html } from 'hono/html'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { finden } from '../../finden'
import { neueId } from '../../kennung'
import { nurLesen } from '../../lager/beobachten'
import { text } from '../../lesen'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import { type Anfrage, modul } from '../../umgebung'

const TEXT_MAX = 2000

/** Something that doesn't work, as a promoter has told it. */
export interface Problem {
  von: string
  text: string
  wann: number
  antwort?: string
}

export function problemMelden(c: Anfrage, eingabe: unknown): string {
  const worte = text(eingabe).trim().slice(0, TEXT_MAX)
  if (!worte) throw new Abweisung(400, t('abw.problem', 'Was klappt nicht? Ein Satz genügt.'))
  bremsen(c, 'problem', 10)
  c.get('zustand').promoter.probleme[neueId()] = { von: c.get('ich').id, text: worte, wann: jetzt() }
  return t('pm.danke', 'Danke. Wir schauen es uns an und antworten dir hier.')
}

/** The newest first. */
export const meineProbleme = (c: Anfrage) =>
  Object.values(nurLesen(c.get('zustand').promoter.probleme))
    .filter(({ von }) => von === c.get('ich').id)
    .sort((a, b) => b.wann - a.wann)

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
export function problemeZeigen(c: Anfrage) {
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
