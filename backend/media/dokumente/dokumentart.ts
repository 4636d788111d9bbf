import { readFile } from 'node:fs/promises'
import { DOKUMENTE } from '../../../src/chats/grenzen'

type Endung = (typeof DOKUMENTE)[number]

export const DOKUMENTTYP: Record<Endung, string> = {
  pdf: 'application/pdf',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  odt: 'application/vnd.oasis.opendocument.text',
  ods: 'application/vnd.oasis.opendocument.spreadsheet',
  odp: 'application/vnd.oasis.opendocument.presentation',
  txt: 'text/plain; charset=utf-8',
}

/** The main part of Microsoft's formats, by its name within the file. */
const TEILE: { [E in Endung]?: string } = {
  docx: 'word/document.xml',
  xlsx: 'xl/workbook.xml',
  pptx: 'ppt/presentation.xml',
}

/** How a file that lies on the disk has to end. What it is called says nothing of what is in it. */
export async function dokumentart(pfad: string): Promise<Endung | undefined> {
  const inhalt = await readFile(pfad)
  const beginnt = (mit: string, ab = 0) => inhalt.toString('latin1', ab, ab + mit.length) === mit
  if (beginnt('%PDF-')) return 'pdf'
  if (beginnt('PK\x03\x04')) {
    // The first entry of OpenDocument names its type.
    const offen = DOKUMENTE.find((endung) => beginnt(`mimetype${DOKUMENTTYP[endung]}`, 30))
    return offen ?? DOKUMENTE.find((endung) => TEILE[endung] && inhalt.includes(TEILE[endung]))
  }
  return istText(inhalt) ? 'txt' : undefined
}

function istText(inhalt: Buffer): boolean {
  try {
    return !/[^\P{Cc}\t\n\f\r]/u.test(new TextDecoder('utf-8', { fatal: true }).decode(inhalt))
  } catch {
    return false
  }
}
