import { t } from '../texte'

/** Whom a story is for, in words; `gruppe` is what the group is called, while they are in it. */
export function publikumName(fuer: string, gruppe = ''): string {
  const [art, ...rest] = fuer.split(':')
  const raum = rest.join(':')
  switch (art) {
    case 'meine_raeume':
      return t('ui.sv_meine_raeume', 'Meine Räume')
    case 'freunde':
      return t('ew.s_freunde', 'Meine Freunde')
    case 'matches':
      return t('ui.sv_matches', 'Verbindungen')
    case 'enge_freunde':
      return t('ui.sv_enge', 'Enge Freunde')
    case 'interessen':
      return t('ui.sv_interessen', 'Gleiche Interessen')
    case 'gruppe':
      return `👪 ${gruppe ? t('ui.sv_gruppe', 'Nur {name}', { name: gruppe }) : t('wa.gruppe', 'Gruppe')}`
    case 'erlebnis':
      return t('ui.sv_erlebnis', 'Wer beim Event dabei war')
    default:
      return t(`raum.${raum}`, raum) || t('ui.sv_raum', 'Ein Raum')
  }
}
