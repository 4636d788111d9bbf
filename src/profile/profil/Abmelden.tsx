import { abmeldenFragen } from '@/shell/ausgang/abmeldenFragen'
import { Knopf } from '@/shell/kit/Knopf'
import { useAbmelden } from '@/shell/konto/useAbmelden'
import { t } from '@/shell/texte'

export function Abmelden() {
  const abmelden = useAbmelden(abmeldenFragen)
  return <Knopf leise icon="log-out" titel={t('konto.logout', 'Abmelden')} onPress={abmelden} />
}
