import sharp from 'sharp'

const linie = (d: string) =>
  `<path d="${d}" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`
const kopf = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="10" fill="#fff"/>${linie(`M${x - 15} ${y + 30} Q${x} ${y + 10} ${x + 15} ${y + 30}`)}`
const zahl = (text: string) =>
  `<text x="96" y="115" font-family="sans-serif" font-size="54" font-weight="800" fill="#fff" text-anchor="middle">${text}</text>`

const STERN =
  '<path d="M96 58 L106 84 L134 85 L112 102 L120 129 L96 113 L72 129 L80 102 L58 85 L86 84 Z" fill="#fff"/>'

/** What stands in the middle of each badge, and the two colours around it. */
export const BILDER: Readonly<Record<string, readonly [oben: string, unten: string, zeichen: string]>> = {
  echt: ['#3ddc97', '#129a7a', linie('M68 98 L88 118 L126 76')],
  profil: ['#ff8a5c', '#ff4f7a', kopf(96, 76) + linie('M66 128 H126')],
  wort: ['#5cc8ff', '#4f6bff', linie('M64 72 H128 V112 H92 L76 128 V112 H64 Z')],
  verbunden: [
    '#ff4f7a',
    '#b5179e',
    '<path d="M96 128 C60 102 62 70 82 70 Q92 70 96 82 Q100 70 110 70 C130 70 132 102 96 128Z" fill="#fff"/>',
  ],
  runde: ['#ffc24b', '#ff7a3d', kopf(72, 86) + kopf(120, 86) + kopf(96, 68)],
  monat: ['#a78bfa', '#6d3bd1', zahl('30')],
  jahr: ['#a78bfa', '#ff4f7a', zahl('365').replace('54', '44')],
  kunde1: ['#4dd6c1', '#2a7fd4', zahl('1')],
  kunde10: ['#4dd6c1', '#6d3bd1', zahl('10')],
  serie7: ['#ffc24b', '#ff4f2a', zahl('7')],
  serie30: ['#ff8a5c', '#e0246b', zahl('30')],
  serie100: ['#ff4f7a', '#7a1fd1', zahl('100').replace('54', '44')],
  kunde50: ['#4dd6c1', '#ff4f7a', zahl('50')],
  pteam1: ['#ffc24b', '#b5179e', kopf(96, 80)],
  pteam5: ['#ffc24b', '#6d3bd1', kopf(72, 86) + kopf(120, 86) + kopf(96, 68)],
  bronze: ['#d99a66', '#8a4b20', STERN],
  silber: ['#cfd6e0', '#7b8798', STERN],
  gold: ['#f0c96a', '#b8860b', STERN],
  team: ['#ff4f7a', '#6d3bd1', linie('M66 70 L96 126 L126 70')],
}

const gemalt = new Map<string, Promise<Buffer>>()

export function bildMalen(id: string): Promise<Buffer> {
  const [oben = '', unten = '', zeichen = ''] = BILDER[id] ?? []
  const fertig =
    gemalt.get(id) ??
    sharp(
      Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 192 192" width="192" height="192">
          <linearGradient id="g" x2="1" y2="1"><stop stop-color="${oben}"/><stop offset="1" stop-color="${unten}"/></linearGradient>
          <path d="M96 8 L172 52 V140 L96 184 L20 140 V52 Z" fill="url(#g)" stroke="url(#g)" stroke-width="14" stroke-linejoin="round"/>
          <path d="M96 22 L160 59 V133 L96 170 L32 133 V59 Z" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="3"/>
          ${zeichen}
        </svg>`,
      ),
    )
      .png()
      .toBuffer()
  gemalt.set(id, fertig)
  return fertig
}
