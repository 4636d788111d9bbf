import { SUPPORT_EMAIL } from '@/shell/daten/einstellungen'
import { Schrift } from '@/shell/kit/Schrift'
import { Weblink } from '@/shell/kit/Weblink'
import { t } from '@/shell/texte'

export const Kontofuss = () => (
  <Schrift art="klein" farbe="nebel" style={{ textAlign: 'center' }}>
    VELUN by Dorixa · <Weblink weg="/datenschutz" text={t('app.ds', 'Datenschutz')} /> ·{' '}
    <Weblink weg="/agb" text={t('reg.agb_name', 'AGB')} /> · {SUPPORT_EMAIL}
  </Schrift>
)
