import { useRouter } from 'expo-router'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { raumnummer } from '@/shell/eigenerRaum'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { fragen } from '@/shell/fragen/frage'
import { meldedank, meldenWaehlen } from '@/shell/fragen/melden'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { angabe, t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { absagetext, austrittsfolgen, verlusttext } from '../austritt'
import type { Kundenraum } from '../typen'
import { knopfFuer, type Raumtat, raumtaten } from './raummenue'

interface Hier {
  raum: string
  titel: string
  eigener?: Kundenraum
  laden: () => Promise<unknown>
  melden: (fehler: string) => void
  danken: (dank: string) => void
}

/** What a member does with a room as a whole; answers with its menu. */
export function useRaumtaten({ raum, titel, eigener, laden, melden, danken }: Hier) {
  const { tu } = useTun(melden)
  const router = useRouter()
  const gehen = useGehen()
  const { an } = useFunktionen()
  const nummer = raumnummer(raum) ?? ''

  const einladen = () => {
    const params = { id: nummer, name: eigener?.name ?? '', ...(eigener?.gruppe && { gruppe: '1' }) }
    gehen({ pathname: '/raum-einladen', params })
  }

  const tun: Record<Raumtat, () => unknown> = {
    freunde_dazu: einladen,
    einladen,
    async kanal() {
      await api(pfad`/me/kunden-raeume/${nummer}/kanal`, 'PUT', { an: !eigener?.kanal })
      await laden()
    },
    async archivieren() {
      const worte = [
        t('ui.archivieren_text', 'Alle können weiter lesen. Schreiben kann dann niemand mehr.'),
        t('ui.archivieren_bleibt', 'Wieder öffnen lässt er sich nicht.'),
      ].join(' ')
      const ja = t('ui.archivieren', 'Raum archivieren')
      if (!(await bestaetigen(angabe(titel, ja), ja, worte))) return
      await api(pfad`/me/kunden-raeume/${nummer}/archivieren`, 'POST')
      await laden()
    },
    async verlassen() {
      const { mitglieder = 0, rolle = 'mitglied' } = eigener ?? {}
      const folgen = nummer
        ? [verlusttext([{ name: titel, mitglieder, rolle }]), await absagetext([raum])]
            .filter(Boolean)
            .join(' ')
        : await austrittsfolgen([raum])
      const ja = t('ew.verlassen', 'Verlassen')
      if (!(await bestaetigen(t('ui.verlassen_frage', '«{name}» verlassen?', { name: titel }), ja, folgen)))
        return
      if (nummer) {
        await api(pfad`/me/kunden-raeume/${nummer}/verlassen`, 'POST')
        return router.dismissTo('/(tabs)/matches')
      }
      await api('/me/raeume', 'PUT', { raum, aktiv: false })
      zurueckOder(router, '/(tabs)/matches')
    },
    async melden() {
      const grund = await meldenWaehlen(t('ent.melden', 'Melden'))
      if (!grund) return
      await api(pfad`/me/kunden-raeume/${nummer}/melden`, 'POST', { grund, text: '' })
      danken(meldedank())
    },
  }

  async function menue() {
    const antwort = await fragen({
      titel,
      knoepfe: [
        ...raumtaten(raum, eigener)
          .filter((tat) => tat !== 'kanal' || an('kanaele'))
          .map((tat) => knopfFuer(tat, eigener)),
        { wahl: 'zu', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    const wahl = antwort?.wahl
    if (wahl && wahl !== 'zu') await tu(async () => tun[wahl]())
  }

  return { menue, einladen }
}
