import { abmeldenFragen } from '@/shell/ausgang/abmeldenFragen'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import { useAbmelden } from '../useAbmelden'

export function Abmelden() {
  const abmelden = useAbmelden(abmeldenFragen)
  return <Knopf leise icon="log-out" titel={t('konto.logout', 'Abmelden')} onPress={abmelden} />
}
