import type { Uebersetzung } from '../de'

export const gruppe: Uebersetzung['gruppe'] = {
  zu_zweit: 'Rather just the two of us',
  kleine_gruppe: 'Gladly in a small group',
  beides: 'Either, it depends',
  egal: "I don't mind",
  grosse_runde: 'Gladly in a big group',
}
