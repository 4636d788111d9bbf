import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND } from '@/shell/masse'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { angabe, t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { PersonFoto } from '../PersonFoto'
import type { Interessent } from '../typen'
import { Gesichter } from './Gesichter'

interface Props {
  leute: readonly Interessent[]
  onAuch: (wer: Interessent) => void
  onNein: (wer: Interessent) => void
  onAnsehen: (wer: Interessent) => void
}

/** Who likes the member and waits for an answer. */
export function MagDich({ leute, ...antworten }: Props) {
  const [offen, setOffen] = useState(false)
  if (!leute.length) return null
  return (
    <>
      <Gesichter leute={leute} offen={offen} onPress={() => setOffen(!offen)} />
      {offen && <Karten leute={leute} {...antworten} />}
    </>
  )
}

function Karten({ leute, onAuch, onNein, onAnsehen }: Props) {
  return (
    <Rollreihe style={stil.rolle} contentContainerStyle={stil.reihe}>
      {leute.map((wer) => (
        <View
          key={wer.user_id}
          style={[
            stil.karte,
            { backgroundColor: F.pflaume, borderColor: wer.art === 'sehr' ? F.violett : F.linie },
          ]}
        >
          <Tippflaeche
            role="button"
            aria-label={`${wer.name}: ${t('ent.profil_ansehen', 'Profil ansehen')}`}
            onPress={() => onAnsehen(wer)}
          >
            <PersonFoto klein uid={wer.user_id} foto={wer.fotos[0]} style={stil.foto} />
          </Tippflaeche>
          <View style={stil.worte}>
            <View style={stil.kopf}>
              <Schrift art="neben" staerke={700} numberOfLines={1} style={stil.name}>
                {`${wer.name}, ${wer.alter}`}
              </Schrift>
              <Schrift art="klein" staerke={700} farbe="korall">
                {prozentText(wer.score)}
              </Schrift>
            </View>
            <Schrift art="klein" farbe="nebel" numberOfLines={2} style={stil.text}>
              {interesseText(wer)}
            </Schrift>
            <View style={stil.knoepfe}>
              <Knopf
                klein
                titel={`♥ ${t('app.auch', 'Auch')}`}
                onPress={() => onAuch(wer)}
                style={stil.knopf}
              />
              <Knopf
                klein
                leise
                titel={t('app.nein', 'Nein')}
                onPress={() => onNein(wer)}
                style={stil.knopf}
              />
            </View>
          </View>
        </View>
      ))}
    </Rollreihe>
  )
}

/** What somebody likes, and said with it. */
function interesseText({ art, nachricht, bezug }: Pick<Interessent, 'art' | 'nachricht' | 'bezug'>): string {
  const worte = nachricht
    ? `„${nachricht}“`
    : art === 'sehr'
      ? `♥♥ ${t('ent.ist_sehr', 'ist sehr interessiert an dir.')}`
      : `♥ ${t('ent.mag_dich_text', 'mag dich.')}`
  if (!bezug) return worte
  const wozu =
    bezug.art === 'foto'
      ? `📷 ${t('hg.zu_foto', 'zu deinem Foto')}`
      : `💬 ${t('hg.zu_antwort', 'zu deiner Antwort «{text}»', { text: bezug.t?.slice(0, 40) ?? '' })}`
  return angabe(wozu, worte)
}

const stil = StyleSheet.create({
  rolle: { flexGrow: 0 },
  reihe: { paddingHorizontal: RAND, gap: ABSTAND.s },
  karte: {
    flexDirection: 'row',
    width: 268,
    gap: ABSTAND.s,
    padding: ABSTAND.s,
    borderWidth: 1.5,
    borderRadius: 16,
  },
  foto: { width: 64, height: 64, borderRadius: 12 },
  worte: { flex: 1 },
  kopf: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: ABSTAND.s },
  name: { flexShrink: 1 },
  text: { flexGrow: 1 },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s, marginTop: ABSTAND.xs },
  knopf: { flex: 1, paddingHorizontal: 0 },
})
