import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import type { Person } from '@/shell/typen'
import { ablehnen, annehmen, loesen } from '../freundschaft'
import { gemeinsamText } from '../raumtext'
import type { Bekannter } from '../typen'
import { Personenkarte } from './Personenkarte'
import { PersonZeile } from './PersonZeile'
import type { Tun } from './useFreunde'

interface AnfragenProps {
  anfragen: readonly Bekannter[]
  laeuft: boolean
  /** Whom the member came here for. */
  gemerkt?: string
  tun: Tun
}

/** Who would like to be the member's friend. */
export function AnfragenKarte({ anfragen, laeuft, gemerkt, tun }: AnfragenProps) {
  if (!anfragen.length) return null
  const titel = t('fs.anfragen', 'Freundschaftsanfragen')
  return (
    <Personenkarte
      titel={`${titel} · ${t('sg.neue_n', '{n} neue', { n: anfragen.length })}`}
      gesucht={anfragen.some(({ user_id }) => user_id === gemerkt)}
    >
      {anfragen.map((wer) => (
        <PersonZeile
          neu
          key={wer.user_id}
          person={wer}
          unter={
            gemeinsamText(wer.gemeinsame_raeume) || t('fs.will_freund', 'möchte mit dir befreundet sein')
          }
          gemerkt={wer.user_id === gemerkt}
        >
          <Knopf
            klein
            titel={t('fs.annehmen', 'Annehmen')}
            disabled={laeuft}
            onPress={() => tun(() => annehmen(wer.user_id))}
          />
          <Knopf
            klein
            leise
            titel={t('fs.ablehnen', 'Ablehnen')}
            disabled={laeuft}
            onPress={() => tun(() => ablehnen(wer.user_id))}
          />
        </PersonZeile>
      ))}
    </Personenkarte>
  )
}

interface GesendetProps {
  gesendet: readonly Person[]
  laeuft: boolean
  tun: Tun
}

/** Whose answer the member waits for. */
export function GesendetKarte({ gesendet, laeuft, tun }: GesendetProps) {
  if (!gesendet.length) return null
  return (
    <Personenkarte titel={t('fs.gesendet', 'Gesendet')}>
      {gesendet.map((wer) => (
        <PersonZeile key={wer.user_id} person={wer} unter={t('fs.wartet', 'wartet auf Antwort')}>
          <Knopf
            klein
            leise
            titel={t('fs.zurueckziehen', 'Zurückziehen')}
            disabled={laeuft}
            onPress={() => tun(() => loesen(wer.user_id))}
          />
        </PersonZeile>
      ))}
    </Personenkarte>
  )
}
