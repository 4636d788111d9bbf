import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliDecompress } from 'node:zlib'

/** The letters of a font as paths, in units of which `em` make its size. */
export interface Malschrift {
  em: number
  /** From the line on which they stand to the upper and the lower edge. */
  oben: number
  unten: number
  zeichen: Partial<Record<string, [breite: number, weg: string]>>
}

export type Schriftname = 'sans' | 'serif' | 'mono'

export interface Zeichen {
  schriften: Record<Schriftname, Malschrift>
  /** The drawing of an emoji, 128 by 128. */
  emoji: (zeichen: string) => string | undefined
}

let gelesen: Promise<Zeichen> | undefined

/** What `scripts/malschrift.ts` has written; it is read when the first picture needs it. */
export function zeichenLesen(): Promise<Zeichen> {
  gelesen ??= lesen()
  return gelesen
}

async function lesen(): Promise<Zeichen> {
  const alles = await promisify(brotliDecompress)(await readFile(join(__dirname, 'zeichen.br')))
  const ende = alles.indexOf('\n')
  const { schriften, stellen } = JSON.parse(alles.toString('utf8', 0, ende))
  const bilder = alles.subarray(ende + 1)
  return {
    schriften,
    emoji(zeichen) {
      const code = [...zeichen]
        .map((eines) => eines.codePointAt(0)?.toString(16))
        .filter((eines) => eines !== 'fe0f')
      const stelle = stellen[code.join('-')]
      return stelle && bilder.toString('utf8', ...(stelle as [number, number]))
    },
  }
}
