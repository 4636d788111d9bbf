import { ausShareIntent, teilenHolen, teilenMerken, teilenVergessen } from './geteilt'

const bild = { path: '/tmp/a', mimeType: 'image/png' }

test('of what is shared only pictures, videos and words count', () => {
  expect(ausShareIntent(null)).toBeNull()
  expect(ausShareIntent({ files: [{ path: '/a.pdf', mimeType: 'application/pdf' }], text: ' ' })).toBeNull()
  const link = 'https://www.sbb.ch'
  expect(ausShareIntent({ text: link, webUrl: link, meta: { title: ' SBB ' } })).toEqual({
    dateien: [],
    text: '',
    url: link,
    titel: 'SBB',
  })
})

test('a file gets a name by its place, and an address that can be read', () => {
  const video = { path: 'content://medien/7', mimeType: 'video/mp4' }
  const pdf = { path: '/a.pdf', mimeType: 'application/pdf' }
  expect(ausShareIntent({ files: [pdf, bild, video] })?.dateien).toEqual([
    { uri: 'file:///tmp/a', name: 'foto_0.jpg', mime: 'image/png' },
    { uri: 'content://medien/7', name: 'video_1.mp4', mime: 'video/mp4' },
  ])
})

test('what came meanwhile is not forgotten along with the one before', () => {
  const [erstes, zweites] = ['eins', 'zwei'].map((text) => ({ text, dateien: [], titel: '', url: '' }))
  if (!erstes || !zweites) throw new Error()
  teilenMerken(erstes)
  teilenMerken(zweites)
  teilenVergessen(erstes)
  expect(teilenHolen()).toBe(zweites)
  teilenVergessen(zweites)
  expect(teilenHolen()).toBeNull()
})
