import type { Geladen } from '@/chats/verlauf/geladen'
import { mitNeuem } from '@/chats/verlauf/geladen'
import { nachrichtLesen } from '@/chats/verlauf/nachrichtLesen'
import { useSeiten } from '@/chats/verlauf/useSeiten'
import type { Raumchat, Raumnachricht } from '../typen'

const TAKT_MS = 6000

/** A room's chat as the talk shows it. */
type Stand = Omit<Raumchat, keyof Geladen> & Geladen

const ART = {
  takt: (daten?: Stand) => (daten ? TAKT_MS : undefined),
  lesen: ({ nachrichten = [], geaendert, ...rest }: Raumchat): Stand => ({
    ...rest,
    nachrichten: nachrichten.map(alsNachricht),
    ...(geaendert && { geaendert: geaendert.map(alsNachricht) }),
  }),
  mischen: <S extends Stand>(
    bisher: S,
    { leute, ich, sichtbar, bildschutz, stumm_bis, stand, ...neues }: Stand,
  ): S => ({
    ...bisher,
    ...mitNeuem(bisher, neues),
    ...{ leute, ich, sichtbar, bildschutz, stumm_bis, stand },
  }),
}

const alsNachricht = ({ wann, ...satz }: Raumnachricht) => nachrichtLesen({ ...satz, at: wann })

/** The chat of several at this path, kept up to date while it shows. */
export const useRaumchat = (weg: string) => useSeiten<Raumchat, Stand>(weg, ART)
