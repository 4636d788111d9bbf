import { fragen } from '@/shell/frage'
import { useKonto } from '@/shell/KontoProvider'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'

export function Abmelden() {
  const { abmelden } = useKonto()

  async function nachfragen() {
    const antwort = await fragen({
      titel: t('app.abmelden_frage', 'Abmelden?'),
      text: t('app.abmelden_t', 'Dein Profil und deine Chats bleiben. Du meldest dich einfach wieder an.'),
      knoepfe: [
        { wahl: 'ja', titel: t('konto.logout', 'Abmelden'), art: 'gefahr' },
        { wahl: '', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    if (antwort?.wahl) abmelden()
  }

  return <Knopf leise icon="log-out" titel={t('konto.logout', 'Abmelden')} onPress={nachfragen} />
}
