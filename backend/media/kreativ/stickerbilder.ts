import sharp from 'sharp'

/** Our own picture stickers, as drawings of 100 by 100. */
const ZEICHNUNGEN: Readonly<Record<string, string>> = {
  herz: '<path d="M50 88C10 58 8 34 22 22c12-10 24-4 28 8 4-12 16-18 28-8 14 12 12 36-28 66Z" fill="#ff4f7a"/><path d="M26 32c2-5 7-8 12-6" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none"/>',
  sonne:
    '<g stroke="#ffb02e" stroke-width="7" stroke-linecap="round"><path d="M50 6v12M50 82v12M6 50h12M82 50h12M19 19l8 8M73 73l8 8M81 19l-8 8M27 73l-8 8"/></g><circle cx="50" cy="50" r="24" fill="#ffc857"/><path d="M40 52q10 11 20 0" stroke="#7a4b00" stroke-width="4" stroke-linecap="round" fill="none"/><circle cx="42" cy="44" r="3.5" fill="#7a4b00"/><circle cx="58" cy="44" r="3.5" fill="#7a4b00"/>',
  stern:
    '<path d="M50 6l13 28 31 4-23 21 6 31-27-15-27 15 6-31L6 38l31-4Z" fill="#ffc857" stroke="#fff" stroke-width="4" stroke-linejoin="round"/>',
  krone:
    '<path d="M10 76V30l20 18 20-32 20 32 20-18v46Z" fill="#ffc857" stroke="#b8860b" stroke-width="3" stroke-linejoin="round"/><circle cx="50" cy="62" r="6" fill="#ff4f7a"/><circle cx="27" cy="64" r="4" fill="#8b3dff"/><circle cx="73" cy="64" r="4" fill="#8b3dff"/>',
  brille:
    '<path d="M6 38h88" stroke="#160a1c" stroke-width="6"/><rect x="8" y="36" width="36" height="28" rx="12" fill="#160a1c"/><rect x="56" y="36" width="36" height="28" rx="12" fill="#160a1c"/><path d="M15 44l10 12M63 44l10 12" stroke="#fff" stroke-opacity=".5" stroke-width="4" stroke-linecap="round"/>',
  blume:
    '<g fill="#ff9ebb"><circle cx="50" cy="24" r="16"/><circle cx="75" cy="42" r="16"/><circle cx="66" cy="71" r="16"/><circle cx="34" cy="71" r="16"/><circle cx="25" cy="42" r="16"/></g><circle cx="50" cy="50" r="14" fill="#ffc857"/>',
  berge:
    '<path d="M4 84l28-48 14 22 16-30 34 56Z" fill="#5b7fa6"/><path d="M32 36l9 15-7 5-6-4-6 2ZM62 28l12 20-8 5-6-5-8 2Z" fill="#fff"/><path d="M4 84h92" stroke="#3e8e5a" stroke-width="8" stroke-linecap="round"/>',
  wolke:
    '<path d="M28 74a18 18 0 0 1-2-36 24 24 0 0 1 46-4 20 20 0 0 1 2 40Z" fill="#fff" stroke="#b9d4ee" stroke-width="4"/>',
}

export const STICKERBILDER = Object.keys(ZEICHNUNGEN)

export const zeichnung = (id: string): string => ZEICHNUNGEN[id] ?? ''

const fertige = new Map<string, Promise<Buffer>>()

/** The sticker as a picture with a see-through ground. */
export function stickerbild(id: string): Promise<Buffer> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320" viewBox="0 0 100 100">${zeichnung(id)}</svg>`
  const fertig = fertige.get(id) ?? sharp(Buffer.from(svg)).webp().toBuffer()
  fertige.set(id, fertig)
  return fertig
}
