import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { ausfuhr } from './ausfuhr'
import { beenden } from './beenden'
import { coach } from './coach'
import { type Quiz, quiz } from './quiz'
import { treffen } from './treffen'

const tabellen = {
  /** By the chat of the two. */
  quizze: tabelle<Quiz>(
    { von: '', fragen: [], antworten: {}, zuletzt: 0 },
    { wessen: { von: 'eigen', 'antworten.#': 'eigen' } },
  ),
}

/** What goes with a chat between two, besides its messages. */
export const begleitung: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  routen: [ausfuhr, beenden, coach, quiz, treffen],
}
