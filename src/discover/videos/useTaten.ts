import { teilen } from '@/platform/teilen/teilen'
import { webadresse } from '@/shell/daten/adresse'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { fragen } from '@/shell/fragen/frage'
import { jaNein } from '@/shell/fragen/jaNein'
import { meldenWaehlen } from '@/shell/fragen/melden'
import { t } from '@/shell/texte'
import type { Meldung } from './Kurzvideos'
import type { Kurzvideo, VideosVon } from './typen'
import type { useFeed } from './useFeed'
import { warumText } from './worte'

interface Wo {
  feed: ReturnType<typeof useFeed>
  melden: (text: string, art?: Meldung['art']) => void
  setPause: (an: boolean) => void
  setPerson: (von: VideosVon) => void
}

/** What one can do with a video. The list changes once the back end has said so. */
export function useTaten({ feed, melden, setPause, setPerson }: Wo) {
  const versuchen = (tun: () => Promise<unknown>) => tun().catch((grund: Error) => melden(grund.message))

  const ausblenden = ({ id }: Kurzvideo) =>
    versuchen(async () => {
      await api(pfad`/kurzvideos/${id}/ausblenden`, 'POST')
      feed.ohne((video) => video.id === id)
      melden(t('kv.kein_interesse_ok', 'Verstanden — dieses Video siehst du nicht mehr.'), 'ok')
    })

  async function blockierenFragen({ user_id, name }: Kurzvideo) {
    const ja = await jaNein({
      titel: t('kv.auch_blockieren', '{name} auch blockieren?', { name }),
      text: t('kv.blockieren_t', 'Dann seht ihr euch gegenseitig nirgends mehr.'),
      ja: t('kv.blockieren', 'Blockieren'),
      nein: t('g.nein', 'Nein'),
      gefahr: true,
    })
    if (!ja) return
    await api(pfad`/me/blockieren/${user_id}`, 'POST')
    feed.ohne((video) => video.user_id === user_id)
  }

  return {
    herz: ({ id, mein_herz }: Kurzvideo) =>
      void versuchen(async () => {
        const stand = await api<Pick<Kurzvideo, 'mein_herz' | 'herzen'>>(
          pfad`/kurzvideos/${id}/herz`,
          'POST',
          { an: !mein_herz },
        )
        feed.aendern(id, { mein_herz: stand.mein_herz, herzen: stand.herzen })
      }),

    person: ({ user_id }: Kurzvideo) =>
      void versuchen(async () => setPerson(await api<VideosVon>(pfad`/kurzvideos/von/${user_id}`))),

    // Whoever can't share still has the video.
    teilen: ({ id }: Kurzvideo) =>
      void teilen(webadresse(pfad`/videos?v=${id}`)).then(
        (wie) => wie === 'kopiert' && melden(t('kv.link_kopiert', 'Link kopiert.'), 'ok'),
        () => undefined,
      ),

    melden: (video: Kurzvideo) =>
      void versuchen(async () => {
        setPause(true)
        try {
          const grund = await meldenWaehlen(t('kv.melden', 'Melden'), true)
          if (!grund) return
          const { text } = await api<{ text?: string }>(pfad`/kurzvideos/${video.id}/melden`, 'POST', {
            grund,
            text: '',
          })
          feed.ohne(({ id }) => id === video.id)
          melden((grund === 'intimbild' && text) || t('ew.gemeldet', 'Danke — gemeldet.'), 'ok')
          void versuchen(() => blockierenFragen(video))
        } finally {
          setPause(false)
        }
      }),

    mehr: (video: Kurzvideo) =>
      void versuchen(async () => {
        const antwort = await fragen({
          titel: t('kv.mehr', 'Mehr'),
          knoepfe: [
            { wahl: 'weg', titel: `🙅 ${t('kv.kein_interesse', 'Kein Interesse')}`, art: 'leise' },
            { wahl: 'warum', titel: `ℹ ${t('kv.warum', 'Warum sehe ich das?')}`, art: 'leise' },
            { wahl: 'nichts', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
          ],
        })
        if (antwort?.wahl === 'weg') await ausblenden(video)
        if (antwort?.wahl !== 'warum') return
        await fragen({
          titel: t('kv.warum', 'Warum sehe ich das?'),
          text: warumText(video),
          knoepfe: [{ wahl: 'ok', titel: t('g.ok', 'OK') }],
        })
      }),
  }
}
