import { StyleSheet, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Blase } from '../Blase'
import type { Adresse, Supporteintrag } from './typen'

interface Props {
  eintrag: Supporteintrag
  onZeigen: (ziel: Adresse) => void
  onPlan: () => void
  onAktion: (aktion: string) => void
  onNichtGeholfen: () => void
}

/** What Pimo offers to do, by the name that the back end gives it. */
const KNOPF: Readonly<Record<string, () => string>> = {
  export: () => t('app.k_export', 'Zu meinen Daten'),
  loeschung: () => t('app.k_loeschung', 'Zum Konto'),
  mensch: () => t('app.k_mensch', 'Ja, ein Mensch soll übernehmen'),
}

/** Something said in the support, with what can be done about it. */
export function Eintrag({ eintrag, onZeigen, onPlan, onAktion, onNichtGeholfen }: Props) {
  const { rolle, text, zeige, frage, gemeldet, plan, aktion } = eintrag
  return (
    <View style={stil.eintrag}>
      <Blase vonMir={rolle === 'du'} text={text} />
      {zeige?.app.ziel || plan || aktion ? (
        <View style={stil.knoepfe}>
          {zeige?.app.ziel ? (
            <Knopf
              klein
              leise
              titel={`✨ ${t('mw.zeigen', 'Zeig es mir')}`}
              onPress={() => onZeigen(zeige.app.ziel)}
            />
          ) : null}
          {plan ? <Knopf klein leise titel={t('planer.ansehen', 'Plan ansehen')} onPress={onPlan} /> : null}
          {aktion ? (
            <Knopf klein leise titel={KNOPF[aktion]?.() ?? aktion} onPress={() => onAktion(aktion)} />
          ) : null}
        </View>
      ) : null}
      {frage && !gemeldet ? (
        <Textknopf titel={t('mw.nicht_geholfen', 'Hat nicht geholfen')} onPress={onNichtGeholfen} />
      ) : null}
      {gemeldet ? (
        <Schrift art="neben" farbe="nebel" aria-live="polite">
          {t('mw.danke', 'Danke — das Team bringt es mir bei.')}
        </Schrift>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  eintrag: { gap: ABSTAND.xs },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s, paddingTop: ABSTAND.xs },
})
