import { stickerTreffer } from './sticker'

const LISTE = [
  { id: 'gruezi', bild: '', woerter: ['begrüssung'] },
  { id: 'prost', bild: '', woerter: ['bier', 'Café'] },
]
const name = (id: string) => ({ gruezi: 'Grüezi', prost: 'Zum Wohl' })[id] ?? id

test.each([
  ['GRÜE', ['gruezi']],
  ['grue', ['gruezi']],
  ['cafe', ['prost']],
  ['wohl', ['prost']],
  ['  ', ['gruezi', 'prost']],
  ['xyz', []],
])('"%s" finds %p', (suche, ids) => {
  expect(stickerTreffer(LISTE, suche, name).map(({ id }) => id)).toEqual(ids)
})
