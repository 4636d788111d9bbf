import type { IconName } from '../kit/Icon'
import { t } from '../texte'
import type { Reiter } from './reiterPlan'

interface Bild {
  titel: () => string
  /** Filled while the tab is open. */
  icon: [offen: IconName, sonst: IconName]
  groesse: number
}

/** What stands for each tab, in the bar and in the list of "Mehr". */
export const REITER_BILD: Record<Reiter | 'mehr', Bild> = {
  entdecken: {
    titel: () => t('app.tab_entdecken', 'Entdecken'),
    icon: ['compass', 'compass-outline'],
    groesse: 25,
  },
  raeume: { titel: () => t('ui.tab_raeume', 'Räume'), icon: ['people', 'people-outline'], groesse: 25 },
  plus: {
    titel: () => t('ui.neu', 'Neu erstellen'),
    icon: ['add-circle', 'add-circle-outline'],
    groesse: 25,
  },
  matches: {
    titel: () => t('ui.tab_chats', 'Chats'),
    icon: ['chatbubbles', 'chatbubbles-outline'],
    groesse: 24,
  },
  statusreiter: {
    titel: () => t('wa.status', 'Status'),
    icon: ['radio-button-on', 'radio-button-off'],
    groesse: 25,
  },
  anrufen: { titel: () => t('ea.tab_anrufen', 'Anrufen'), icon: ['call', 'call-outline'], groesse: 25 },
  hilfe: {
    titel: () => t('ea.tab_hilfe', 'Hilfe (PIMO)'),
    icon: ['help-circle', 'help-circle-outline'],
    groesse: 25,
  },
  kamerareiter: { titel: () => t('cl.kamera', 'Kamera'), icon: ['camera', 'camera-outline'], groesse: 25 },
  freundetab: { titel: () => t('cl.freunde', 'Freunde'), icon: ['people', 'people-outline'], groesse: 25 },
  profil: { titel: () => t('ui.tab_ich', 'Ich'), icon: ['person', 'person-outline'], groesse: 24 },
  promoterbereich: {
    titel: () => t('rolle.promoter', 'Promoter'),
    icon: ['megaphone', 'megaphone-outline'],
    groesse: 24,
  },
  mehr: {
    titel: () => t('lm.titel', 'Mehr'),
    icon: ['ellipsis-horizontal-circle', 'ellipsis-horizontal-circle-outline'],
    groesse: 25,
  },
}
