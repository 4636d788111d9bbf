import sharp from 'sharp'
import marke from '../src/shell/marke.json'

// Two people leaning towards each other; where they meet, they form the V.
const zeichen = `
  <g fill="#fff" stroke="#fff" stroke-linecap="round">
    <g opacity="0.72">
      <path d="M702 480 L512 770" stroke-width="156"/>
      <circle cx="722" cy="272" r="92" stroke="none"/>
    </g>
    <path d="M322 480 L512 770" stroke-width="156"/>
    <circle cx="302" cy="272" r="92" stroke="none"/>
  </g>`

const verlauf = `
  <linearGradient id="verlauf" x1="0" y1="0" x2="1" y2="1">
    <stop offset="0" stop-color="${marke.korall}"/>
    <stop offset="1" stop-color="${marke.violett}"/>
  </linearGradient>`

const svg = (inhalt: string) =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="1024" height="1024">${inhalt}</svg>`)

/** Of a notification's picture a phone takes the outline alone. */
const umriss = svg(`<g transform="translate(512 512) scale(1.05) translate(-512 -514)">${zeichen}</g>`)
const voll = svg(`<defs>${verlauf}</defs><rect width="1024" height="1024" fill="url(#verlauf)"/>${zeichen}`)
const vorne = svg(`<g transform="translate(512 512) scale(0.76) translate(-512 -514)">${zeichen}</g>`)

async function zeichne() {
  await sharp(voll).png().toFile('assets/icon.png')
  await sharp(voll).resize(168).png().toFile('assets/icon-klein.png')
  await sharp(vorne).png().toFile('assets/icon-vorne.png')
  await sharp(umriss).resize(96).png().toFile('assets/icon-hinweis.png')
}

void zeichne()
