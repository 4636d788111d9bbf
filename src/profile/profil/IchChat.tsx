import { useRouter } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { verlustFragen } from '@/shell/ausgang/abmeldenFragen'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useAbmelden } from '@/shell/konto/useAbmelden'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { EchtheitChat } from '../echtheit/EchtheitChat'

/** The own profile of who only chats: a name, and the way to the account. */
export function IchChat() {
  const { me } = useKonto()
  const abmelden = useAbmelden(verlustFragen)
  const router = useRouter()
  return (
    <Seite>
      <View style={stil.wer}>
        <Rund name={me?.display_name} groesse={92} />
        <Schrift role="heading" art="titel" style={stil.name}>
          {me?.display_name}
        </Schrift>
        {me?.telefon_bestaetigt && (
          <Schrift art="neben" farbe="nebel">{`📱 ${t('cl.handy_ok', 'Handynummer bestätigt')}`}</Schrift>
        )}
      </View>
      <EchtheitChat />
      <Karte titel={`${t('cl.entdecken', 'VELUN entdecken')} ✨`} icon="sparkles-outline">
        <Schrift art="neben" farbe="nebel">
          {t(
            'cl.entdecken_text',
            'Du chattest gratis mit deinen Freunden. Mit dem vollen VELUN-Profil lernst du dazu neue Leute kennen, die zu dir passen — mit Räumen, Events und PIMO.',
          )}
        </Schrift>
        <Knopf
          titel={t('cl.profil_erstellen', 'Profil vervollständigen')}
          onPress={() => router.push('/vervollstaendigen')}
        />
      </Karte>
      <Knopf
        leise
        icon="settings-outline"
        titel={t('konto.titel', 'Mein Konto')}
        onPress={() => router.push('/konto')}
      />
      <Knopf leise icon="log-out-outline" titel={t('konto.logout', 'Abmelden')} onPress={abmelden} />
      <View style={stil.schutz}>
        <Icon name="lock-closed" size={14} color={F.nebel} />
        <Schrift art="neben" farbe="nebel" style={stil.klein}>
          {t('hy.nie_gezeigt', 'Deine Nummer sieht niemand. Freunde finden dich nur, wenn du es erlaubst.')}
        </Schrift>
      </View>
    </Seite>
  )
}

const stil = StyleSheet.create({
  wer: { alignItems: 'center', gap: ABSTAND.m, marginVertical: ABSTAND.l },
  name: { textAlign: 'center' },
  schutz: { flexDirection: 'row', justifyContent: 'center', gap: ABSTAND.s },
  klein: { flexShrink: 1 },
})
