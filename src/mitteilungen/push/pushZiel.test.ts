import { pushDaten } from '@/shell/push/pushDaten'
import { pushZiel } from './pushZiel'

jest.mock('@/shell/daten/einstellungen', () => ({ WEBSITE: 'https://velun.example' }))

const mit = (pathname: string, id: string) => ({ ort: { pathname, params: { id } } })

test.each([
  [{ art: 'anruf', anruf_id: 'a' }, { ort: '/anrufe' }],
  [{ art: 'anruf', gruppenanruf_id: 'g' }, mit('/gruppenanruf', 'g')],
  [{ art: 'nachricht', match_id: 17 }, mit('/chat/[id]', '17')],
  [{ art: 'nachricht' }, { ort: '/(tabs)/pimo' }],
  [{ art: 'anfrage', chat_id: 'anf_1' }, mit('/chat/[id]', 'anf_1')],
  [{ art: 'snap', raum: 'k_4' }, mit('/raum/[id]', 'k_4')],
  [{ art: 'snap' }, { ort: '/(tabs)/matches' }],
  [{ art: 'buchung', ziel: '/partner-portal#offen' }, { web: 'https://velun.example/partner-portal#offen' }],
  [{ art: 'buchung', ziel: '/partner-portal#Offen' }, { ort: '/buchungen' }],
  [
    { art: 'raum_chat', raum: 'e_e1', erlebnis_id: 'e1' },
    { ort: { pathname: '/erlebnis/[id]', params: { id: 'e1', chat: '1' } } },
  ],
  [
    { art: 'erlebnis.anfrage', erlebnis_id: 'e1', ziel: '/konto' },
    { ort: { pathname: '/erlebnis/[id]', params: { id: 'e1', zu: 'anfang' } } },
  ],
  [{ art: 'erlebnis.anfrage' }, { ort: '/benachrichtigungen' }],
  [{ art: 'freund.anfrage', ziel: '/freunde' }, { ort: '/freunde' }],
  [{ art: 'promoter', ziel: '/raum?k=5' }, mit('/raum/[id]', 'k_5')],
  [{ art: 'promoter', ziel: 'https://boese.example' }, { ort: '/benachrichtigungen' }],
  [null, { ort: '/(tabs)/pimo' }],
])('a tap on %j leads to %j', (daten, ziel) => {
  expect(pushZiel(pushDaten(daten))).toEqual(ziel)
})
