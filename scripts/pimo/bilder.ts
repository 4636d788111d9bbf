/** Draws Pimo's pictures for reactions: `npx tsx scripts/pimo/bilder.ts`. */
import { mkdirSync } from 'node:fs'
import sharp from 'sharp'
import { an, beten, DEFS, daumen, grossesHerz, hand, hut, pimo, schnipsel, stern, traene, z } from './figur'

/**
 * Offsets from the middle of the picture. The index also picks the scrap and gives its last
 * argument: 0, 50, up to 250.
 */
const konfetti = [
  [-104, -60],
  [-112, 10],
  [104, -48],
  [112, 26],
  [-84, 84],
  [88, 84],
]
  .map(([x = 0, y = 0], i) => an(x, y, schnipsel(i), i * 50))
  .join('')

/**
 * Each key becomes a file name. The values are pieces of SVG joined in drawing order, so what
 * comes later lies over what comes before, as the hand over the figure in `hallo`.
 */
const BILDER: Record<string, string> = {
  hallo: an(-10, 6, pimo({ augen: 'offen', mund: 'lachen' })) + an(88, -48, hand, 24, 1.2),
  verliebt: pimo({ augen: 'herzen', mund: 'lachen' }),
  kuss: pimo({ augen: 'zwinkern', mund: 'kuss' }) + an(70, 54, grossesHerz, 16, 1.05),
  lachen: pimo({ augen: 'froh', mund: 'lachen' }) + an(-88, 2, traene, 40, 1.2) + an(88, 2, traene, -40, 1.2),
  frech: pimo({ augen: 'zwinkern', mund: 'zunge' }),
  liebe: an(0, -8, pimo({ augen: 'froh', mund: 'laecheln', y: -26 })) + an(0, 80, grossesHerz, 0, 1.25),
  muede:
    an(-6, 8, pimo({ augen: 'zu', mund: 'gaehnen' })) + an(78, -78, z, 0, 1.4) + an(108, -106, z, 0, 0.9),
  daumen: an(-8, -6, pimo({ augen: 'zwinkern', mund: 'laecheln' })) + an(72, 62, daumen, 0, 1.15),
  wow: pimo({ augen: 'gross', mund: 'o' }) + an(90, -82, stern(), 0, 1.3) + an(-96, -74, stern(), 0, 1),
  traurig: pimo({ augen: 'traurig', mund: 'traurig' }) + an(-52, 40, traene, 0, 1.3),
  party: an(0, 20, pimo({ augen: 'froh', mund: 'lachen' })) + an(26, -58, hut, 14, 0.78) + konfetti,
  danke: an(0, -8, pimo({ augen: 'zu', mund: 'laecheln', y: -28 })) + an(0, 78, beten, 0, 0.95),
}

async function zeichnen() {
  mkdirSync('assets/pimo', { recursive: true })
  for (const [name, bild] of Object.entries(BILDER)) {
    // The view box runs from -124 to 124 both ways, which puts 0, 0 in the middle; what reaches
    // beyond is cut off. Each picture is a document by itself and so needs `DEFS` again.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-124 -124 248 248" width="144" height="144">${DEFS}${bild}</svg>`
    // At 72 dots an inch the SVG would come out 144 pixels wide. Twice the density draws it at
    // 288, and scaling that down to 144 smooths the edges. The palette keeps the file small, at
    // 256 colours or fewer.
    await sharp(Buffer.from(svg), { density: 144 })
      .resize(144)
      .png({ palette: true })
      .toFile(`assets/pimo/${name}.png`)
  }
}

void zeichnen()
