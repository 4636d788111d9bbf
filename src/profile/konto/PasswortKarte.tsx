import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'

export function PasswortKarte() {
  const gehen = useGehen()
  return (
    <Faltkarte name="passwort" titel={t('g.passwort', 'Passwort')} icon="lock-closed-outline">
      <Schrift art="neben" farbe="nebel">
        {t(
          'ui.pw_konto_t',
          'Neues Passwort über einen Link an deine E-Mail. Danach sind alle anderen Geräte abgemeldet.',
        )}
      </Schrift>
      <Knopf
        leise
        klein
        titel={t('ui.pw_aendern', 'Passwort ändern')}
        onPress={() => gehen('/passwort-aendern')}
        style={{ alignSelf: 'flex-start' }}
      />
    </Faltkarte>
  )
}
