import { Pressable, StyleSheet, View } from 'react-native'
import { chatOeffnen } from '@/chats/chatOeffnen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { EINFACH_TIPP } from '@/shell/einfach/einfach'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Begruessung, Hallo } from './typen'

/** Brings a new member and whoever invited them into their first chat. */
export function HalloEinlader() {
  const an = useFunktionen().an('gratis_chat')
  const { daten, neuLaden } = useDaten<Hallo>(an ? '/me/freundschaften/hallo' : null)
  const gehen = useGehen()
  const { tu } = useTun()

  const gruessen = (wer: Begruessung) =>
    tu(async () => {
      if (wer.anfrage) await api(pfad`/me/freundschaften/${wer.user_id}/annehmen`, 'POST')
      await chatOeffnen(gehen, wer)
      // On the way back the greeting is gone already.
      neuLaden()
    })

  return daten?.hallo?.map((wer) => (
    <Pressable
      key={wer.user_id}
      role="button"
      onPress={() => gruessen(wer)}
      style={({ pressed }) => [
        stil.karte,
        { minHeight: EINFACH_TIPP, backgroundColor: pressed ? F.pflaumeHell : F.pflaume },
      ]}
    >
      <Rund name={wer.name} uid={wer.user_id} foto={wer.foto} groesse={46} />
      <Schrift staerke={600} style={stil.text}>
        {worte(wer)}
      </Schrift>
      <View style={stil.pille}>
        <Farbverlauf />
        <Schrift art="neben" staerke={700} farbe="#fff">
          {t('fs.hallo_sagen', 'Hallo sagen')}
        </Schrift>
      </View>
    </Pressable>
  ))
}

const worte = ({ rolle, name }: Begruessung): string =>
  rolle === 'einlader'
    ? t('fs.hallo_einlader', '👋 {name} hat dich eingeladen', { name })
    : t('fs.hallo_eingeladen', 'Neu: {name} ist über dich gekommen', { name })

const stil = StyleSheet.create({
  karte: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: RAND,
    marginTop: ABSTAND.m,
    padding: ABSTAND.m,
    borderRadius: R.gross,
  },
  // In large type the button goes below rather than squeeze a name.
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
  pille: { marginLeft: 'auto', paddingVertical: 8, paddingHorizontal: 14 },
})
