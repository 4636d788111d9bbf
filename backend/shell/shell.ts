import { FUNKTIONEN, type Funktionen, type Me } from '../../src/shell/typen'
import { angemeldet, mitgliedZu, modul } from '../umgebung'
import { FUNKTIONEN_AN } from './funktionenAn'

export const shell = modul()

shell.get('/me', angemeldet, (c) => {
  const { id, konto } = c.get('ich')
  return c.json<Me>({ id, ...konto })
})

shell.get('/funktionen', (c) => {
  const eigene = mitgliedZu(c)?.funktionen ?? {}
  const stand = (funktion: (typeof FUNKTIONEN)[number]) =>
    eigene[funktion] ?? FUNKTIONEN_AN.includes(funktion)
  return c.json<Funktionen>(
    Object.fromEntries(FUNKTIONEN.map((funktion) => [funktion, { an: stand(funktion), vorschau: false }])),
  )
})
