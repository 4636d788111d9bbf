import { teilen } from '@/platform/teilen/teilen'
import { api } from '@/shell/daten/api'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { fragen } from '@/shell/fragen/frage'
import { nachTippen } from '@/shell/fragen/nachTippen'
import { t } from '@/shell/texte'

/** Makes the address of a call that the member's contacts can join, and sends it on. Answers with what is to be said of it. */
export async function anruflinkTeilen(): Promise<string> {
  const antwort = await fragen({
    titel: t('al.titel', 'Anruflink'),
    text: t(
      'al.erklaerung',
      'Erstelle einen Link zu einem Anruf. Nur deine Kontakte können damit beitreten. Der Link gilt 7 Tage.',
    ),
    knoepfe: [
      { wahl: 'sprache', titel: t('al.neu_sprache', 'Link für Sprachanruf'), art: 'leise', icon: 'call' },
      { wahl: 'video', titel: t('al.neu_video', 'Link für Videoanruf'), art: 'leise', icon: 'videocam' },
      { wahl: 'nein', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
    ],
  })
  if (!antwort || antwort.wahl === 'nein') return ''
  const { link } = await api<{ link: string }>('/me/anruf-links', 'POST', { video: antwort.wahl === 'video' })
  // The website may stand elsewhere than the back end.
  const adresse = new URL(link, WEBSITE).href
  const wie = await nachTippen(() =>
    teilen(`${t('al.teilen_text', 'Komm in meinen VELUN-Anruf:')} ${adresse}`),
  )
  return wie === 'kopiert' ? t('al.kopiert', 'Link kopiert — füg ihn ein, wo du magst.') : ''
}
