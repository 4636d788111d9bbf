import { beweisen } from '@/chats/schloss/beweisen'
import type { ChatZeile } from '@/chats/zeile/typen'
import { api } from '@/shell/daten/api'
import { zeilenTaten } from './zeilenTaten'

jest.mock('@/shell/daten/api', () => ({ api: jest.fn() }))
jest.mock('@/chats/schloss/beweisen')

const zeile = (teil: Partial<ChatZeile> = {}): ChatZeile => ({
  id: 'd:1',
  art: 'direkt',
  typ: 'freund',
  name: 'Zoe',
  stumm_schluessel: 'd:1',
  ungelesen: 0,
  ...teil,
})
const WAS = { listen: [{ id: 'f', name: 'Familie' }], sperre: true }
const taten = (teil?: Partial<ChatZeile>) => zeilenTaten(zeile(teil), WAS)
const texte = (teil?: Partial<ChatZeile>) => taten(teil).map(({ text }) => text)

test('a row offers what it is not yet', () => {
  expect(texte()).toEqual([
    'Chat sperren',
    'In Liste: Familie',
    'Archivieren',
    'Als ungelesen markieren',
    'Anpinnen',
    'Zu Favoriten',
    'Stumm schalten',
  ])
  const alles = { gesperrt: true, im_archiv: true, markiert: true, favorit: true, stumm: true }
  expect(texte(alles)).toEqual([
    'Chat entsperren',
    'In Liste: Familie',
    'Aus dem Archiv holen',
    'Als gelesen markieren',
    'Aus Favoriten entfernen',
    'Ton wieder an',
  ])
})

test('unread messages are no mark to take away, and a row without a key has nothing to set but its chat', () => {
  expect(texte({ ungelesen: 2, markiert: true })).not.toContain('Als gelesen markieren')
  expect(texte({ stumm_schluessel: undefined })).toEqual([])
  expect(texte({ stumm_schluessel: undefined, chat_id: '1' })).toEqual(['Selbstlöschend'])
})

test('a chat is locked only by who can open the lock', async () => {
  const sperren = () => taten()[0]?.tun()
  jest.mocked(beweisen).mockResolvedValueOnce(false)
  expect(await sperren()).toBeUndefined()
  expect(api).not.toHaveBeenCalled()
  jest.mocked(beweisen).mockResolvedValueOnce(true)
  await sperren()
  expect(api).toHaveBeenCalledWith('/me/posteingang/gesperrt', 'POST', { schluessel: 'd:1', gesperrt: true })
})
