import { html } from 'hono/html'
import { Abweisung } from '../../Abweisung'
import { firmenkonto } from '../../auth/konten/firma'
import { verbundene } from '../../auth/konten/verbundene'
import { bremsen } from '../../bremsen'
import { neueId } from '../../kennung'
import { text } from '../../lesen'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'
import { nurPromoter } from '../rolle/nurPromoter'

const NAME_MAX = 80
const FIRMEN_MAX = 10

/** The companies for which the member recommends the app too. */
const firmennamen = (c: Ruf): string[] => {
  const zustand = c.get('zustand')
  const [, ...firmen] = verbundene(zustand, c.get('ich').id)
  return firmen.flatMap((id) => zustand.mitglieder[id]?.konto.display_name ?? [])
}

export function firmaAnlegen(c: Ruf, eingabe: unknown): string {
  const [zustand, ich] = [c.get('zustand'), c.get('ich').id]
  nurPromoter(zustand, ich)
  const name = text(eingabe).trim().slice(0, NAME_MAX)
  if (!name) throw new Abweisung(400, t('abw.firma_name', 'Wie heisst die Firma?'))
  const bisher = firmennamen(c)
  // The form may have been sent twice.
  if (!bisher.includes(name)) {
    if (bisher.length >= FIRMEN_MAX) {
      throw new Abweisung(409, t('abw.firmen_voll', 'Mehr Firmen gehen in einem Konto nicht.'))
    }
    bremsen(c, 'firma', FIRMEN_MAX)
    firmenkonto(zustand, neueId(), name, verbundene(zustand, ich)[0] ?? ich)
  }
  return t(
    'pr.firma_ok',
    '«{name}» hat jetzt ein Konto. In der App wechselst du im Promoter-Bereich hinüber.',
    {
      name,
    },
  )
}

export const firmen = (c: Ruf) =>
  html`<ul>
      ${firmennamen(c).map((name) => html`<li>${name}</li>`)}
    </ul>
    <form method="post" action="/promoter?formular=firmen#firmen">
      <label>${t('pr.firma_name', 'Name der Firma')}<input name="name" maxlength="${NAME_MAX}" required /></label>
      <button>${t('pr.firma_anlegen', 'Firmenkonto anlegen')}</button>
    </form>`
