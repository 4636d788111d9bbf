/** Makes the sounds of a call: what a caller hears while it rings, and what rings in a browser. */
import { mkdirSync, writeFileSync } from 'node:fs'

const RATE = 8000

/** From a second, for so many seconds, these tones together, in hertz. */
interface Klang {
  von: number
  lang: number
  hertz: number[]
  laut: number
}

function wav(sekunden: number, klaenge: readonly Klang[]): Buffer {
  const proben = Buffer.alloc(sekunden * RATE * 2)
  for (const { von, lang, hertz, laut } of klaenge) {
    for (let i = 0; i < lang * RATE; i++) {
      const zeit = i / RATE
      // A tone that begins or ends at once clicks.
      const huelle = Math.min(1, zeit / 0.02, (lang - zeit) / 0.08)
      const welle = hertz.reduce((summe, f) => summe + Math.sin(2 * Math.PI * f * zeit), 0) / hertz.length
      const ort = (Math.round(von * RATE) + i) * 2
      proben.writeInt16LE(Math.round(proben.readInt16LE(ort) + welle * huelle * laut * 32_000), ort)
    }
  }
  const kopf = Buffer.alloc(44)
  kopf.write('RIFF', 0)
  kopf.writeUInt32LE(36 + proben.length, 4)
  kopf.write('WAVEfmt ', 8)
  kopf.writeUInt32LE(16, 16)
  kopf.writeUInt16LE(1, 20)
  kopf.writeUInt16LE(1, 22)
  kopf.writeUInt32LE(RATE, 24)
  kopf.writeUInt32LE(RATE * 2, 28)
  kopf.writeUInt16LE(2, 32)
  kopf.writeUInt16LE(16, 34)
  kopf.write('data', 36)
  kopf.writeUInt32LE(proben.length, 40)
  return Buffer.concat([kopf, proben])
}

mkdirSync('assets/toene', { recursive: true })
// As every phone in Switzerland sounds: a second on, four off.
writeFileSync('assets/toene/rufton.wav', wav(5, [{ von: 0, lang: 1, hertz: [425], laut: 0.25 }]))

const MELODIE = [659, 784, 988, 784]
writeFileSync(
  'assets/toene/klingeln.wav',
  wav(
    3,
    [0, 0.9].flatMap((von) =>
      MELODIE.map((hertz, i) => ({ von: von + i * 0.18, lang: 0.32, hertz: [hertz, hertz * 2], laut: 0.3 })),
    ),
  ),
)
