import { raumnummer } from '@/shell/eigenerRaum'
import type { Frage } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import type { Kundenraum } from '../typen'

/** Whom the menu of a room is for. */
interface Lage {
  eigen: boolean
  drin: boolean
  gruppe: boolean
  /** Leads it, or helps to. */
  leitet: boolean
  verlassbar: boolean
  gastgeber: boolean
  archiviert: boolean
  /** The team has yet to look at it, or has refused it. */
  ungeprueft: boolean
}

/** What can be done with a room, and the right that each needs. */
const RECHTE = {
  freunde_dazu: ({ gruppe, gastgeber, archiviert }: Lage) => gruppe && gastgeber && !archiviert,
  einladen: ({ gruppe, gastgeber, archiviert, ungeprueft }: Lage) =>
    !gruppe && gastgeber && !archiviert && !ungeprueft,
  kanal: ({ gruppe, leitet, archiviert }: Lage) => !gruppe && leitet && !archiviert,
  archivieren: ({ leitet, archiviert }: Lage) => leitet && !archiviert,
  verlassen: ({ eigen, drin, gruppe, leitet, verlassbar }: Lage) =>
    !eigen || (drin && (gruppe || !leitet || verlassbar)),
  melden: ({ eigen }: Lage) => eigen,
}

export type Raumtat = keyof typeof RECHTE

export function raumtaten(raum: string, eigener?: Kundenraum): Raumtat[] {
  const { drin = false, rolle = 'mitglied', gruppe = false, freigabe, archiviert = false } = eigener ?? {}
  const lage: Lage = {
    eigen: raumnummer(raum) !== undefined,
    drin,
    gruppe,
    leitet: drin && rolle === 'gastgeber',
    verlassbar: eigener?.verlassbar === true,
    gastgeber: drin && rolle !== 'mitglied',
    archiviert,
    ungeprueft: freigabe !== undefined,
  }
  return (Object.keys(RECHTE) as Raumtat[]).filter((tat) => RECHTE[tat](lage))
}

/** The member may bring others in. */
export const holtDazu = (raum: string, eigener?: Kundenraum): boolean =>
  raumtaten(raum, eigener).some((tat) => tat === 'einladen' || tat === 'freunde_dazu')

export function knopfFuer(tat: Raumtat, eigener?: Kundenraum): Frage<Raumtat>['knoepfe'][number] {
  const { gruppe, kanal } = eigener ?? {}
  const titel = {
    freunde_dazu: () => t('gg.freunde_dazu', 'Freunde hinzufügen'),
    einladen: () => t('ui.einladen', 'Leute einladen'),
    kanal: () =>
      kanal
        ? `📢 ${t('kn.aus', 'Kanal beenden: alle dürfen schreiben')}`
        : `📢 ${t('kn.modus', 'Kanal: nur Gastgeber schreiben')}`,
    archivieren: () => t('ui.archivieren', 'Raum archivieren'),
    verlassen: () => (gruppe ? t('ew.verlassen', 'Verlassen') : t('raum.verlassen', 'Raum verlassen')),
    melden: () => t('ent.melden', 'Melden'),
  }[tat]()
  return { wahl: tat, titel, art: tat === 'archivieren' || tat === 'verlassen' ? 'gefahr' : 'leise' }
}
