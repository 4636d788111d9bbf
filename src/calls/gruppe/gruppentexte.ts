import { t } from '@/shell/texte'
import type { GruppenanrufStand } from '../typen'
import type { Gruppenstand } from './neuerGruppenanruf'

export const gruppenname = (gruppe?: string): string => gruppe || t('ga.titel', 'Gruppenanruf')

export const eingehendText = ({ video }: Partial<GruppenanrufStand>): string =>
  video
    ? t('ga.video_eingehend', 'VELUN Gruppen-Videoanruf')
    : t('ga.sprache_eingehend', 'VELUN Gruppen-Sprachanruf')

export const drinText = (n: number): string => t('ga.drin', '{n} im Anruf', { n })

/** What the member should know of the call; empty while they talk undisturbed. */
export function lageText({ phase, ende, andere, klingelt, netz }: Gruppenstand): string {
  if (phase === 'vorbei') return ende ?? t('ga.verlassen_ok', 'Du hast den Anruf verlassen.')
  if (phase === 'verbindet') return t('gc.verbinde', 'Verbinde …')
  if (andere.some(({ leitung }) => leitung.unterbrochen)) {
    return t('meet.verbindung_weg', 'Verbindung unterbrochen — wird wiederhergestellt …')
  }
  if (netz.an) {
    return t('aq.nur_ton', 'Schwaches Netz — nur Ton. Das Bild kommt zurück, sobald es besser ist.')
  }
  if (klingelt.length) {
    return t('ga.klingelt_bei', 'Es klingelt bei {namen} …', { namen: klingelt.join(', ') })
  }
  return andere.length ? '' : t('ga.warten', 'Warte, bis jemand beitritt …')
}
