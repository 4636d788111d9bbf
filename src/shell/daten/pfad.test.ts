import { pfad } from './pfad'

const HOST = 'https://velun.example'

test.each(['..', '.', 'a/../../konto', '?fuer=alle', '#', '%2e%2e', 'k_7 ü'])(
  'the id %p stays one part of its path',
  (id) => {
    const adresse = new URL(HOST + pfad`/me/chats/${id}/tippt?nach=${id}`)
    expect(adresse.pathname).toMatch(/^\/me\/chats\/[^/]+\/tippt$/)
    expect([...adresse.searchParams.keys()]).toEqual(['nach'])
  },
)
