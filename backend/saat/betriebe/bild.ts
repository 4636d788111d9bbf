import sharp from 'sharp'
import type { Szene } from '../gesichter'
import { querbild } from '../portraet'
import { DEMOBETRIEBE } from './liste'

const SZENEN: Record<string, Szene> = {
  gastro: 'cafe',
  sport: 'training',
  erlebnis: 'see',
  kultur: 'nacht',
  wellness: 'see',
  unterkunft: 'winter',
  laden: 'buecher',
  dienstleistung: 'altstadt',
  tiere: 'wald',
}

const WAENDE = ['#f7b98b', '#fff0dc', '#f08f86', '#f6d08f', '#b9a6ee', '#9fd3c7']
const STOFFE = ['#c8385f', '#2f6f73', '#5a3b8c', '#d95b43', '#3f6f8f']

/** "betrieb-lindenhof-0" is the house from outside, 1 what one sees there. */
export function betriebMalen(id: string, nummer: number): Promise<Buffer> {
  const i = DEMOBETRIEBE.findIndex((einer) => einer.id === id)
  const sparte = DEMOBETRIEBE[i]?.art[0] ?? ''
  if (nummer) return querbild(SZENEN[sparte] ?? 'altstadt')
  return sharp(Buffer.from(haus(i)))
    .jpeg({ quality: 84 })
    .toBuffer()
}

function haus(i: number): string {
  const wand = WAENDE[i % WAENDE.length]
  const stoff = STOFFE[i % STOFFE.length]
  const kasten = (x: number, y: number, b: number, h: number, farbe: string, rund = 6) =>
    `<rect x="${x}" y="${y}" width="${b}" height="${h}" rx="${rund}" fill="${farbe}"/>`
  const reihe = (n: number, male: (j: number) => string) =>
    Array.from({ length: n }, (_, j) => male(j)).join('')
  const tuer = i % 2 ? 130 : 590
  const schaufenster = i % 2 ? 330 : 130
  return `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="600">
    <linearGradient id="h" x2="0" y2="1"><stop stop-color="#ffd9b8"/><stop offset="1" stop-color="#ff9fa0"/></linearGradient>
    ${kasten(0, 0, 900, 600, 'url(#h)', 0)}
    <circle cx="${120 + ((i * 137) % 660)}" cy="70" r="44" fill="#fff1d6"/>
    ${kasten(0, 540, 900, 60, '#8a5a6e', 0)}
    ${kasten(80, 130, 740, 412, `${wand}`, 10)}
    ${kasten(60, 112, 780, 30, '#7a3350', 8)}
    ${reihe(5, (j) => kasten(128 + j * 138, 168, 92, 84, '#5d8f86') + kasten(138 + j * 138, 178, 72, 64, j % 3 === i % 3 ? '#ffe3a8' : '#c9e6e6', 2))}
    ${kasten(schaufenster, 330, 440, 170, '#4a2547')}
    ${kasten(schaufenster + 12, 342, 416, 146, '#ffe3a8', 2)}
    ${reihe(4, (j) => `<circle cx="${schaufenster + 70 + j * 100}" cy="${372 + (j % 2) * 14}" r="13" fill="#ff7f6a"/>`)}
    ${reihe(3, (j) => kasten(schaufenster + 50 + j * 130, 440, 84, 12, '#7b3f5c') + kasten(schaufenster + 87 + j * 130, 452, 10, 36, '#7b3f5c', 0))}
    ${kasten(tuer, 340, 130, 202, '#4a2547')}
    ${kasten(tuer + 16, 358, 98, 110, '#ffe3a8', 2)}
    <circle cx="${tuer + 108}" cy="492" r="7" fill="#ffc857"/>
    ${reihe(10, (j) => `<path d="M${100 + j * 70} 282h70v42a35 22 0 0 1-70 0z" fill="${j % 2 ? '#fff6ec' : stoff}"/>`)}
    ${reihe(2, (j) => `<circle cx="${48 + j * 800}" cy="470" r="42" fill="#3d6b5c"/>${kasten(26 + j * 800, 500, 44, 44, '#c98252')}`)}
  </svg>`
}
