import { anrufOeffnen } from '@/calls/anrufOeffnen'
import { chatOeffnen } from '@/chats/chatOeffnen'
import type { Kontakt } from '@/friends/typen'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import type { RunderKnopf } from '@/shell/kit/RundeKnoepfe'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useKamera } from '@/shell/wege/useKamera'
import type { Rufperson } from './personVon'

/** How the member can reach a person; calls only once it is known that they may. */
export function useWegeZu(
  person: Rufperson | undefined,
  onTun: (tat: () => Promise<undefined>) => void,
): Record<'snap' | 'nachricht' | 'anruf' | 'video', RunderKnopf[]> {
  const gehen = useGehen()
  const kamera = useKamera()
  const { daten } = useDaten<Kontakt>(person ? pfad`/me/kontakt/${person.user_id}` : null)
  if (!person) return { snap: [], nachricht: [], anruf: [], video: [] }

  const tun = (tat: () => Promise<void>) => () =>
    onTun(async () => {
      await tat()
      return undefined
    })
  const rufen = (video: boolean) => tun(() => anrufOeffnen(person, video))
  const darfRufen = daten?.darf.anruf === true
  return {
    snap:
      kamera && daten?.darf.snap
        ? [{ icon: 'camera', text: t('sg.snap', 'Snap'), tun: () => kamera(person.user_id) }]
        : [],
    nachricht: [
      {
        icon: 'chatbubble-ellipses',
        text: t('ko.nachricht', 'Nachricht'),
        tun: tun(() => chatOeffnen(gehen, person)),
      },
    ],
    anruf: darfRufen ? [{ icon: 'call', text: t('ko.anruf', 'Anruf'), tun: rufen(false) }] : [],
    video: darfRufen ? [{ icon: 'videocam', text: t('ko.video', 'Video'), tun: rufen(true) }] : [],
  }
}
