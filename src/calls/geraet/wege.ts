import type { Tonweg } from '@/platform/anruf/typen'
import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'

export function wegName(weg: Tonweg): string {
  switch (weg) {
    case 'lautsprecher':
      return t('wa.lautsprecher', 'Lautsprecher')
    case 'bluetooth':
      return t('aq.bluetooth', 'Bluetooth')
    case 'kopfhoerer':
      return t('aq.kopfhoerer', 'Kopfhörer')
    case 'hoerer':
      return t('aq.hoerer', 'Hörer')
  }
}

export const WEG_ICON: Record<Tonweg, IconName> = {
  lautsprecher: 'volume-high',
  bluetooth: 'bluetooth',
  kopfhoerer: 'headset',
  hoerer: 'ear-outline',
}
