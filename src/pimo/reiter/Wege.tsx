import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'

/** The ways on from Pimo's home. */
export function Wege() {
  const gehen = useGehen()
  return (
    <Einstellungen>
      <Einstellung
        icon="help-buoy-outline"
        titel={t('app.fragen_zu_velun', 'Fragen zu VELUN?')}
        unter={t('app.fragen_zu_velun_store', 'Konto, Freunde, Sicherheit — ich antworte sofort')}
        onPress={() => gehen('/support')}
      />
      <Einstellung
        icon="settings-outline"
        titel={t('app.konto_einstellungen', 'Konto & Einstellungen')}
        unter={t('app.konto_einstellungen_t', 'Zugang, Einwilligungen, Geräte, Daten')}
        onPress={() => gehen('/konto')}
      />
    </Einstellungen>
  )
}
