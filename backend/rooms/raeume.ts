import { raeumeVon } from '../discover/raum/privates'
import { modul } from '../umgebung'

/** The topic rooms, and which the member has joined. */
export const raeume = modul()

raeume.get('/me/raeume', (c) =>
  c.json({
    raeume: Object.fromEntries(
      raeumeVon(c.get('zustand'), c.get('ich').id).map((raum) => [raum, { aktiv: true }]),
    ),
  }),
)
