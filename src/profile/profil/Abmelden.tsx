import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Knopf } from '@/shell/kit/Knopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'

export function Abmelden() {
  const { abmelden } = useKonto()

  async function nachfragen() {
    const sicher = await bestaetigen(
      t('app.abmelden_frage', 'Abmelden?'),
      t('konto.logout', 'Abmelden'),
      t('app.abmelden_t', 'Dein Profil und deine Chats bleiben. Du meldest dich einfach wieder an.'),
    )
    if (sicher) abmelden()
  }

  return <Knopf leise icon="log-out" titel={t('konto.logout', 'Abmelden')} onPress={nachfragen} />
}
