import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'

/** The way to the computers that this phone has signed in. */
export function VerknuepfteZeile() {
  const an = useFunktionen().an('web_app_neu')
  const gehen = useGehen()
  if (!an) return null
  return (
    <Einstellungen>
      <Einstellung
        icon="laptop-outline"
        titel={t('wn.geraete_titel', 'Verknüpfte Geräte')}
        unter={t('wn.app_eintrag', 'VELUN auf dem Computer — per QR-Code anmelden')}
        onPress={() => gehen('/verknuepfte-geraete')}
      />
    </Einstellungen>
  )
}
