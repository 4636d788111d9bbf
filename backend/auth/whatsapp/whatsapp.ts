import type { WhatsAppAnfrage, WhatsAppFrage, WhatsAppStand } from '../../../src/auth/typen'
import { hash } from '../../kennung'
import { koerper, modul } from '../../umgebung'
import { aufgabePruefen } from '../aufgaben'
import { bestaetigt } from '../bestaetigt'
import { nummerLesen } from '../nummer/nummer'
import { beenden, gilt } from '../sitzungen'
import { auftragErteilen, auftragFinden } from './auftraege'

/** Signing in by a WhatsApp message from the person's own phone. */
export const whatsapp = modul()

whatsapp.post('/', async (c) => {
  const zustand = c.get('zustand')
  const { nummer, land, aufgabe, loesung } = await koerper<WhatsAppAnfrage>(c)
  const ziel = nummerLesen(nummer, land)
  aufgabePruefen(zustand, aufgabe, loesung)
  return c.json(auftragErteilen(zustand, ziel))
})

whatsapp.post('/stand', async (c) => {
  const zustand = c.get('zustand')
  const { auftrag, device_label } = await koerper<WhatsAppFrage>(c)
  const gefunden = auftragFinden(zustand, auftrag)
  if (!gefunden) return c.json<WhatsAppStand>({ stand: 'abgelaufen' })
  if (!gefunden.angekommen) return c.json<WhatsAppStand>({ stand: 'offen' })

  if (gefunden.sitzung) {
    // Ended meanwhile, it doesn't begin anew.
    if (!gilt(zustand, gefunden.sitzung)) return c.json<WhatsAppStand>({ stand: 'abgelaufen' })
    // Whoever asks again never got the last answer: the session that it opened is nobody's.
    beenden(zustand, gefunden.sitzung)
  }
  const ergebnis = bestaetigt(c, gefunden.nummer, device_label)
  gefunden.sitzung = ergebnis.token && hash(ergebnis.token)
  return c.json<WhatsAppStand>({ stand: 'bestaetigt', ...ergebnis })
})
