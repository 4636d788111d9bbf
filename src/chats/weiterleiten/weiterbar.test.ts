import type { Medium } from '@/media/typen'
import type { Nachricht } from '../typen'
import { weiterbar } from './weiterbar'

const foto = (mehr: Partial<Medium> = {}) => ({
  medium: { id: 'm', url: '', art: 'foto', ...mehr } as Medium,
})

test.each<[string, Partial<Nachricht>, boolean]>([
  ['a text', { text: 'Hoi' }, true],
  ['a photo without words', foto(), true],
  ['nothing but a sticker', { beilage: { art: 'sticker', bild: '' } }, false],
  ['a deleted message', { text: 'Hoi', geloescht: true }, false],
  ['a person recommended', { text: 'Hoi', empfehlung: { name: 'Mia' } }, false],
  ['the words of a request', { text: 'Hoi', id: 'anf_7' }, false],
  ['what opens once', foto({ einmal: true }), false],
  ['a snap', foto({ snap: true }), false],
  ['what is still checked', foto({ sichtbar: false }), false],
  ['what was refused', foto({ entfernt: true }), false],
  ['what has run out', foto({ abgelaufen: true }), false],
  ['what is blurred', foto({ unscharf: true }), false],
])('%s: %j may be passed on: %p', (_was, nachricht, darf) => {
  expect(weiterbar({ id: 1, at: '', von_mir: false, text: '', ...nachricht })).toBe(darf)
})
