import { FUNKTIONEN, type Funktionen, type Me, type PosteingangZahl } from '../../src/shell/typen'
import { istSprache } from '../../src/texts/sprachen'
import { Abweisung } from '../Abweisung'
import { ohnePasswort } from '../auth/abschied/ohnePasswort'
import { verpasste } from '../calls/verlauf'
import { ungeleseneChats } from '../chats/posteingang/zeilen'
import { landFrage } from '../hinweise/land'
import { promoterImKonto } from '../promoter/rolle/stand'
import { neueStatus } from '../stories/aktuelles'
import { t } from '../texte'
import { koerper, mitgliedZu, modul } from '../umgebung'
import { funktionAn } from './funktionenAn'

export const shell = modul()

shell.get('/me', (c) => {
  const ich = c.get('ich')
  const zustand = c.get('zustand')
  return c.json<Me>({
    id: ich.id,
    ...ich.konto,
    ...promoterImKonto(zustand, ich.id),
    land_frage: landFrage(ich),
    loeschen_ohne_passwort: ohnePasswort(zustand, ich),
  })
})

shell.put('/me/sprache', async (c) => {
  const { language } = await koerper<{ language: string }>(c)
  if (!istSprache(language)) throw new Abweisung(400, t('abw.sprache', 'Diese Sprache kennen wir nicht.'))
  c.get('ich').konto.language = language
  return c.json({ ok: true })
})

shell.get('/me/posteingang/zahl', (c) => {
  const ungelesen = ungeleseneChats(c.get('zustand'), c.get('ich'))
  const anrufe_verpasst = verpasste(c.get('zustand'), c.get('ich').id)
  return c.json<PosteingangZahl>({
    ungelesen,
    status_neu: neueStatus(c.get('zustand'), c.get('ich')),
    badge: ungelesen + anrufe_verpasst,
    anrufe_verpasst,
  })
})

shell.get('/funktionen', (c) => {
  const mitglied = mitgliedZu(c)
  return c.json<Funktionen>(
    Object.fromEntries(
      FUNKTIONEN.map((funktion) => [funktion, { an: funktionAn(funktion, mitglied), vorschau: false }]),
    ),
  )
})
