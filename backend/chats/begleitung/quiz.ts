import type { ChatQuiz, Quizergebnis } from '../../../src/chats/direkt/quiz/typen'
import { Abweisung } from '../../Abweisung'
import { t } from '../../texte'
import { jetzt } from '../../uhr'
import { koerper, modul, type Ruf } from '../../umgebung'
import { bescheidGeben } from '../bescheid'
import { anderer, meinChat, schreibenPruefen } from '../chat'
import { QUIZFRAGEN, quizfrage } from './quizfragen'

/** Questions that two have for each other. */
export interface Quiz {
  /** Who began it. */
  von: string
  fragen: string[]
  /** By member: for each question the place of the answer. */
  antworten: Record<string, number[]>
  /** When the second had answered. */
  fertig?: number
  /** When it began, or the first had answered. */
  zuletzt: number
}

const ANZAHL = 5

/** So long both can look at the result before the next one can begin. */
const ERGEBNIS_MS = 2 * 24 * 3600_000

/** Who hasn't answered for so long won't any more. */
const GEDULD_MS = 14 * 24 * 3600_000

export const quiz = modul()

quiz.get('/me/chats/:id/quiz', (c) => c.json(stand(c)))

/** Begins one, unless one is there. */
quiz.post('/me/chats/:id/quiz', (c) => {
  const { zustand, ich, chat, laufend } = hier(c)
  schreibenPruefen(zustand, chat, ich)
  if (!laufend) {
    const vorher = zustand.begleitung.quizze[chat.id]?.fragen ?? []
    const neue = QUIZFRAGEN.filter((id) => !vorher.includes(id))
    zustand.begleitung.quizze[chat.id] = {
      von: ich.id,
      fragen: gemischt(neue).slice(0, ANZAHL),
      antworten: {},
      zuletzt: jetzt(),
    }
    bescheidGeben(zustand, chat, { von: ich.id, an: anderer(zustand, chat, ich).id }, 'match', () =>
      t('push.quiz', '{name} hat ein Quiz für euch zwei begonnen.', { name: ich.konto.display_name }),
    )
  }
  return c.json(stand(c))
})

quiz.post('/me/chats/:id/quiz/antworten', async (c) => {
  const { antworten } = await koerper<{ antworten: number[] }>(c)
  const { zustand, ich, chat, laufend } = hier(c)
  schreibenPruefen(zustand, chat, ich)
  if (!laufend) throw new Abweisung(404, t('abw.quiz_weg', 'Dieses Quiz gibt es nicht mehr.'))
  // The reply to the first try may have been lost; nobody changes their mind once they know the other's answers.
  if (laufend.antworten[ich.id]) return c.json(stand(c))
  const gewaehlt = Array.isArray(antworten) ? antworten : []
  const gueltig = laufend.fragen.every((id, i) => {
    const platz: unknown = gewaehlt[i]
    return Number.isInteger(platz) && quizfrage(id).optionen[platz as number] !== undefined
  })
  if (!gueltig || gewaehlt.length !== laufend.fragen.length) {
    throw new Abweisung(400, t('abw.quiz_alle', 'Bitte beantworte jede Frage.'))
  }
  laufend.antworten[ich.id] = gewaehlt.map(Number)
  laufend.zuletzt = jetzt()
  const wer = anderer(zustand, chat, ich).id
  if (laufend.antworten[wer]) {
    laufend.fertig = jetzt()
    bescheidGeben(zustand, chat, { von: ich.id, an: wer }, 'match', () =>
      t('push.quiz_fertig', 'Euer Quiz ist fertig: Schau, wo {name} und du euch trefft.', {
        name: ich.konto.display_name,
      }),
    )
  }
  return c.json(stand(c))
})

function hier(c: Ruf<'/:id'>) {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const chat = meinChat(zustand, ich, c.req.param('id'))
  const eines = zustand.begleitung.quizze[chat.id]
  const laufend =
    eines && jetzt() - eines.zuletzt <= (eines.fertig ? ERGEBNIS_MS : GEDULD_MS) ? eines : undefined
  return { zustand, ich, chat, laufend }
}

function stand(c: Ruf<'/:id'>): ChatQuiz {
  const { zustand, ich, chat, laufend } = hier(c)
  if (!laufend || chat.ruht) return { laeuft: false }
  const { von, antworten } = laufend
  const fragen = laufend.fragen.map(quizfrage)
  const meine = antworten[ich.id]
  const seine = antworten[anderer(zustand, chat, ich).id]
  return {
    laeuft: true,
    gestartet_von_mir: von === ich.id,
    fragen,
    meine,
    ergebnis: meine && seine && vergleichen(fragen, meine, seine),
  }
}

function vergleichen(
  fragen: NonNullable<ChatQuiz['fragen']>,
  meine: readonly number[],
  seine: readonly number[],
): Quizergebnis {
  const paare = fragen.map(({ frage, optionen }, i) => ({
    frage,
    ich: optionen[meine[i] ?? 0] ?? '',
    du: optionen[seine[i] ?? 0] ?? '',
    gleich: meine[i] === seine[i],
  }))
  const gleich = paare.filter((paar) => paar.gleich).length
  return { prozent: Math.round((100 * gleich) / paare.length), gleich, von: paare.length, paare }
}

const gemischt = (ids: readonly string[]): string[] =>
  ids
    .map((id) => ({ id, platz: Math.random() }))
    .sort((a, b) => a.platz - b.platz)
    .map(({ id }) => id)
