import { createHash } from 'node:crypto'
import { probe } from '../../probe'

/** For tests: a person who signs in or joins with this number. */
export function mitTelefon(nummer = '+41791111101') {
  const { als, mitglied, zustand } = probe()
  mitglied('lea', { nummer: '+41791111101' })
  const ruf = als()
  const wer = { nummer, land: 'CH' }
  const arbeit = async () => {
    const { aufgabe, bits } = (await ruf('GET', '/auth/telefon/aufgabe')).daten
    for (let n = 0; ; n++) {
      const wort = createHash('sha256').update(`${aufgabe}:${n}`).digest().readUInt32BE()
      if (wort >>> (32 - bits) === 0) return { aufgabe, loesung: String(n) }
    }
  }
  const senden = async (kanal = 'sms') =>
    ruf('POST', '/auth/telefon/code', { ...wer, kanal, ...(await arbeit()) })
  const pruefen = (code: string | undefined) =>
    ruf('POST', '/auth/telefon/bestaetigen', { ...wer, code, device_label: 'Test' })
  const code = () => zustand.auth.ausgang[0]?.code
  return { als, mitglied, zustand, ruf, wer, arbeit, senden, pruefen, code }
}
