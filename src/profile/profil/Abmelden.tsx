import { abmeldenFragen } from '@/shell/ausgang/abmeldenFragen'
import { Knopf } from '@/shell/kit/Knopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'

export function Abmelden() {
  const { abmelden } = useKonto()

  async function nachfragen() {
    if (await abmeldenFragen()) abmelden()
  }

  return <Knopf leise icon="log-out" titel={t('konto.logout', 'Abmelden')} onPress={nachfragen} />
}
