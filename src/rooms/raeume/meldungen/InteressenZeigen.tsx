import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { t } from '@/shell/texte'

interface Props {
  an: boolean
  onWechsel: (an: boolean) => void
}

/** Lets everybody read the member's leisure rooms on their card. */
export function InteressenZeigen({ an, onWechsel }: Props) {
  const titel = t('rm.interessen_titel', 'Meine Freizeit-Räume als Interessen zeigen')
  return (
    <Einstellungen>
      <Einstellung
        titel={titel}
        unter={t(
          'rm.interessen_text',
          'Konzerte, Reisen, Sport, Spiele … erscheinen auf deiner Karte für alle — wie Interessen bei anderen Apps. Räume für Liebe & Partnerschaft und geschützte Räume nie.',
        )}
        name={titel}
        an={an}
        onWechsel={onWechsel}
      />
    </Einstellungen>
  )
}
