import { api } from '@/shell/daten/api'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'

/** Mutes a conversation for as long as the member chooses, or ends that. Answers whether it is muted now. */
export async function stummWaehlen(schluessel: string, stumm: boolean): Promise<boolean | undefined> {
  const dauer = stumm ? 'immer' : await dauerWaehlen()
  if (!dauer) return undefined
  await api('/me/posteingang/stumm', 'POST', { schluessel, stumm: !stumm, dauer })
  return !stumm
}

async function dauerWaehlen() {
  const antwort = await fragen({
    titel: t('pe.stumm_titel', 'Stumm schalten für …'),
    text: t(
      'pe.stumm_text',
      'Du bekommst keine Benachrichtigungen für diesen Chat. Nachrichten kommen weiter an.',
    ),
    knoepfe: [
      { wahl: '8h', titel: t('pe.stumm_8h', '8 Stunden'), art: 'leise' },
      { wahl: '1w', titel: t('pe.stumm_1w', '1 Woche'), art: 'leise' },
      { wahl: 'immer', titel: t('pe.stumm_immer', 'Immer'), art: 'leise' },
    ],
  })
  return antwort?.wahl
}
