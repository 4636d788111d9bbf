import { app } from '../app/app'
import { anmelden } from '../auth/sitzungen'
import { finden } from '../finden'
import { lagerImOrdner } from './lager'

/** For tests: a back end in this folder that takes messages until it is killed, and prints which it confirmed. */
async function schreiben(ordner: string): Promise<never> {
  const lager = lagerImOrdner(ordner)
  const { token } = anmelden(lager.zustand, finden(lager.zustand.mitglieder, 'lea'), 'beweis')
  const backend = app(lager)
  for (;;) {
    // Nobody types as fast.
    lager.zustand.betrieb.gebremst = {}
    const antwort = await backend.request('/me/chats/lea-noah', {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}` },
      body: JSON.stringify({ text: 'Hoi' }),
    })
    const { id } = await antwort.json()
    await new Promise((weiter) => process.stdout.write(`${id}\n`, weiter))
  }
}

void schreiben(process.argv[2] ?? '')
