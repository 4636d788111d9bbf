import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Pille } from '@/shell/kit/feld/Pille'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { ChatQuiz, Quizergebnis } from './typen'
import { useQuiz } from './useQuiz'

interface Props {
  chat: string
  name: string
  onZu: () => void
}

/** The quiz for two: its questions, the wait for the other, and where both meet. */
export function Quiz({ chat, name, onZu }: Props) {
  const { daten: quiz, fehler: ladefehler, ersetzen } = useQuiz(chat)
  const [gewaehlt, setGewaehlt] = useState<Record<string, number>>({})
  const { tu, laeuft, fehler } = useTun()
  const { laeuft: da, fragen = [], meine, ergebnis } = quiz ?? {}
  const offen = da && !ergebnis && !meine

  const abschicken = () =>
    tu(async () => {
      const antworten = fragen.map(({ id }) => gewaehlt[id])
      const neu = await api<ChatQuiz>(pfad`/me/chats/${chat}/quiz/antworten`, 'POST', { antworten })
      await ersetzen(() => neu)
    })

  return (
    <Blatt
      offen
      hoch
      titel={t('chat.quiz_titel', 'Quiz zu zweit')}
      onClose={onZu}
      fuss={
        offen ? (
          <Knopf
            titel={t('chat.quiz_senden', 'Antworten abschicken')}
            disabled={fragen.some(({ id }) => gewaehlt[id] === undefined)}
            laedt={laeuft}
            onPress={abschicken}
          />
        ) : null
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {fehler || ladefehler ? <Hinweis art="fehler" text={fehler || ladefehler} /> : null}
        {ergebnis ? <Ergebnis ergebnis={ergebnis} name={name} /> : null}
        {da && meine && !ergebnis ? (
          <Hinweis
            text={t(
              'chat.quiz_wartet',
              'Deine Antworten sind drin — sobald {name} fertig ist, seht ihr beide das Ergebnis.',
              { name },
            )}
          />
        ) : null}
        {offen ? (
          <>
            <Schrift farbe="nebel">
              {t(
                'chat.quiz_intro',
                'Fünf Fragen, beide antworten — dann seht ihr, wo ihr euch trefft. Keine richtigen oder falschen Antworten.',
              )}
            </Schrift>
            {fragen.map(({ id, frage, optionen }, i) => (
              <View key={id} role="radiogroup" aria-label={frage} style={stil.frage}>
                <Schrift staerke={600}>
                  {i + 1}. {frage}
                </Schrift>
                <View style={stil.optionen}>
                  {optionen.map((option, platz) => (
                    <Pille
                      key={option}
                      rolle="radio"
                      text={option}
                      an={gewaehlt[id] === platz}
                      onPress={() => setGewaehlt({ ...gewaehlt, [id]: platz })}
                    />
                  ))}
                </View>
              </View>
            ))}
          </>
        ) : null}
      </Blattrolle>
    </Blatt>
  )
}

function Ergebnis({
  ergebnis: { prozent, gleich, von, paare },
  name,
}: {
  ergebnis: Quizergebnis
  name: string
}) {
  return (
    <>
      <View style={stil.karte}>
        <Farbverlauf eckig />
        <Schrift art="titel" farbe="#fff">
          {prozentText(prozent)}
        </Schrift>
        <Schrift staerke={600} farbe="#fff">
          {t('chat.quiz_gleich', '{gleich} von {von} gleich beantwortet', { gleich, von })}
        </Schrift>
      </View>
      {paare.map((paar) => (
        <View key={paar.frage} style={[stil.paar, { backgroundColor: F.nacht }]}>
          <View style={stil.worte}>
            <Schrift art="neben" farbe="nebel">
              {paar.frage}
            </Schrift>
            <Schrift>
              {t('app.du_dp', 'Du: ')}
              {paar.ich}
            </Schrift>
            <Schrift>
              {name}: {paar.du}
            </Schrift>
          </View>
          <Icon
            name={paar.gleich ? 'heart' : 'swap-horizontal'}
            size={20}
            color={paar.gleich ? F.korallText : F.nebel}
          />
        </View>
      ))}
    </>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND },
  frage: { gap: ABSTAND.s },
  optionen: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  karte: {
    alignItems: 'center',
    gap: ABSTAND.xs,
    padding: ABSTAND.xl,
    borderRadius: R.gross,
    overflow: 'hidden',
  },
  paar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    padding: ABSTAND.m,
    borderRadius: R.mittel,
  },
  worte: { flex: 1, gap: 2 },
})
