import type { Team } from '../../src/friends/typen'
import { annehmen } from '../chats/anfragen/anfrage'
import { blockiert, chatZuZweit } from '../chats/chat'
import type { Mitglied } from '../mitglied'
import { mitgliederNach } from '../mitglieder/nach'
import { modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { person, personWeg } from './person'
import { geht } from './zeigen'

/** The service's own people, to whom every member may write without asking. */
export const team = modul()

team.get('/me/gratis-chat/team', (c) => {
  const zustand = c.get('zustand')
  return c.json<Team>({
    team: leute(c).map(({ id, teamrolle }) => ({
      ...person(zustand, id),
      rolle: teamrolle,
      chat_id: chatZuZweit(zustand, c.get('ich').id, id)?.id,
    })),
  })
})

team.post('/me/gratis-chat/team/:id/chat', (c) => {
  const wer = leute(c).find(({ id }) => id === c.req.param('id'))
  if (!wer) throw personWeg()
  return c.json({ match_id: annehmen(c.get('zustand'), { von: c.get('ich').id, an: wer.id }).id })
})

const leute = (c: Ruf): Mitglied[] => teamFuer(c.get('zustand'), c.get('ich').id)

const nachTeam = mitgliederNach(({ teamrolle }) => teamrolle && 'team')

export const teamFuer = (zustand: Zustand, ich: string): Mitglied[] =>
  nachTeam(zustand, 'team').filter(
    ({ id }) => id !== ich && !geht(zustand, id) && !blockiert(zustand, ich, id),
  )
