import { View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { RaumchatZeile, Sichtbarkeit } from '../typen'

/** The way into the chat of a topic: under an alias, or with one's profile. */
export function Beitreten({ chat, laden }: { chat: RaumchatZeile; laden: () => Promise<unknown> }) {
  const { tu, laeuft, fehler } = useTun()
  const beitreten = (sichtbar: Sichtbarkeit) =>
    tu(async () => {
      await api('/me/raumchats/beitreten', 'POST', { raum: chat.raum, sichtbar })
      await laden()
    })
  return (
    <View style={{ width: '100%', maxWidth: BREITE.formular, alignSelf: 'center', padding: RAND }}>
      <Karte titel={t('ui.gesamtchat', 'Gesamtchat')} icon="people" style={{ gap: ABSTAND.l }}>
        <Schrift farbe="nebel">{werSchreibt(chat.leute)}</Schrift>
        <Knopf
          titel={t('ui.anonym_dabei', 'Anonym mitschreiben')}
          disabled={laeuft}
          onPress={() => beitreten('anonym')}
        />
        <Knopf
          leise
          titel={t('ui.profil_dabei', 'Mit Profil mitschreiben')}
          disabled={laeuft}
          onPress={() => beitreten('profil')}
        />
        {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      </Karte>
    </View>
  )
}

function werSchreibt(n: number): string {
  if (!n) {
    return t(
      'ui.gesamtchat_leer',
      'Aus deiner Region schreibt hier noch niemand: Mach den Anfang. Du entscheidest, wie du erscheinst — umschalten geht jederzeit, auch rückwirkend.',
    )
  }
  return n === 1
    ? t(
        'ui.gesamtchat_eine',
        'Eine Person aus deiner Region schreibt hier. Du entscheidest, wie du erscheinst — umschalten geht jederzeit, auch rückwirkend.',
      )
    : t(
        'ui.gesamtchat_text',
        '{n} Leute aus deiner Region schreiben hier. Du entscheidest, wie du erscheinst — umschalten geht jederzeit, auch rückwirkend.',
        { n },
      )
}
