import { crc32, deflateSync } from 'node:zlib'
import { create } from 'qrcode'

/** In the code's own dots: scanners need a light edge. */
const RAND = 2

/** How many bytes each of them is wide, with eight dots of the picture in a byte. */
const BYTES = 2

/** A code to scan, as a PNG. The package that makes it out takes ten times as long to draw it, with everybody waiting. */
export function qrBild(text: string): Buffer {
  const { size, data } = create(text).modules
  const seite = size + 2 * RAND
  const zeilen = Array.from({ length: seite }, (_, y) => {
    const zeile = Buffer.alloc(1 + seite * BYTES, 255)
    // PNG: the row stands as it is.
    zeile[0] = 0
    for (let x = 0; x < size; x++) {
      const ort = 1 + (x + RAND) * BYTES
      if (y >= RAND && y < RAND + size && data[(y - RAND) * size + x]) zeile.fill(0, ort, ort + BYTES)
    }
    return Array<Buffer>(8 * BYTES).fill(zeile)
  })
  const kopf = Buffer.alloc(13)
  kopf.writeUInt32BE(seite * BYTES * 8, 0)
  kopf.writeUInt32BE(seite * BYTES * 8, 4)
  // One bit a dot, black or white.
  kopf[8] = 1
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    stueck('IHDR', kopf),
    stueck('IDAT', deflateSync(Buffer.concat(zeilen.flat()))),
    stueck('IEND', Buffer.alloc(0)),
  ])
}

/** The same for a record. */
export const qrAdresse = (text: string): string => `data:image/png;base64,${qrBild(text).toString('base64')}`

function stueck(art: string, inhalt: Buffer): Buffer {
  const rahmen = Buffer.alloc(4)
  rahmen.writeUInt32BE(inhalt.length)
  const gezaehlt = Buffer.concat([Buffer.from(art, 'latin1'), inhalt])
  const summe = Buffer.alloc(4)
  summe.writeUInt32BE(crc32(gezaehlt))
  return Buffer.concat([rahmen, gezaehlt, summe])
}
