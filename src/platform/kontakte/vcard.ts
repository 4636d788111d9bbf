/** Somebody in an address book. */
export interface Eintrag {
  name: string
  nummern: string[]
}

/**
 * The people in a contact file, which may be of any version: older phones still write 2.1. One after the other, as the
 * pictures in it make it large.
 */
export function* vcardLesen(text: string): Generator<Eintrag> {
  let von: number | undefined
  for (const { index } of text.matchAll(/^BEGIN:VCARD/gim)) {
    if (von !== undefined) yield karteLesen(text.slice(von, index))
    von = index
  }
  if (von !== undefined) yield karteLesen(text.slice(von))
}

function karteLesen(karte: string): Eintrag {
  const wer: Eintrag = { name: '', nummern: [] }
  for (const zeile of zeilen(karte)) {
    const doppelpunkt = zeile.indexOf(':')
    const [feld = '', ...angaben] = zeile.slice(0, doppelpunkt).toUpperCase().split(';')
    const roh = zeile.slice(doppelpunkt + 1)
    const wert = () =>
      klartext(angaben.some((eine) => /QUOTED-PRINTABLE$/.test(eine)) ? entziffert(roh) : roh)
    // Some number the lines that belong together: "item1.TEL".
    const art = feld.replace(/^.*\./, '')
    if (art === 'FN') wer.name = wert() || wer.name
    else if (art === 'N') wer.name ||= ausTeilen(wert())
    else if (art === 'TEL') wer.nummern.push(wert().replace(/^tel:/i, ''))
  }
  return wer
}

/** A line that goes on begins with a blank; in quoted-printable the one before ends with "=". */
const zeilen = (text: string): string[] =>
  text
    .replace(/\r\n?/g, '\n')
    .replace(/\n[ \t]/g, '')
    .replace(
      /^([^:\n]*QUOTED-PRINTABLE[^:\n]*:)((?:.*=\n)+)/gim,
      (_, kopf, rest) => kopf + rest.replace(/=\n/g, ''),
    )
    .split('\n')

const klartext = (wert: string) => wert.replace(/\\n/gi, ' ').replace(/\\(.)/g, '$1').trim()

/** "Family;Given;…" as one says it. */
const ausTeilen = (wert: string) => {
  const [nachname = '', vorname = ''] = wert.split(';')
  return `${vorname} ${nachname}`.trim()
}

function entziffert(wert: string): string {
  const bytes = wert.replace(/%/g, '%25').replace(/=([\dA-F]{2})/gi, '%$1')
  try {
    return decodeURIComponent(bytes)
  } catch {
    // Not in UTF-8: the letters that are the same in all alphabets still tell who it is.
    return wert.replace(/=[\dA-F]{2}/gi, '')
  }
}
