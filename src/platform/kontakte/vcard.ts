/** Somebody in an address book. */
export interface Eintrag {
  name: string
  nummern: string[]
}

/** The people in a contact file, which may be of any version: older phones still write 2.1. */
export function vcardLesen(text: string): Eintrag[] {
  const leute: Eintrag[] = []
  let wer: Eintrag | undefined
  for (const zeile of zeilen(text)) {
    const doppelpunkt = zeile.indexOf(':')
    const [feld = '', ...angaben] = zeile.slice(0, doppelpunkt).toUpperCase().split(';')
    const roh = zeile.slice(doppelpunkt + 1)
    const wert = () =>
      klartext(angaben.some((eine) => /QUOTED-PRINTABLE$/.test(eine)) ? entziffert(roh) : roh)
    // Some number the lines that belong together: "item1.TEL".
    const art = feld.replace(/^.*\./, '')
    if (art === 'BEGIN') {
      wer = { name: '', nummern: [] }
      leute.push(wer)
    } else if (wer && art === 'FN') wer.name = wert() || wer.name
    else if (wer && art === 'N') wer.name ||= ausTeilen(wert())
    else if (wer && art === 'TEL') wer.nummern.push(wert().replace(/^tel:/i, ''))
  }
  return leute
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
