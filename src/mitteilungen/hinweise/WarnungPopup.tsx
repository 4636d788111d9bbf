import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { SUPPORT_EMAIL } from '@/shell/daten/einstellungen'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Nacheinander } from '@/shell/kit/blatt/Nacheinander'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'

/** The team's warning to the member, until they have taken note of it. */
export function WarnungPopup({ warnung }: { warnung: string }) {
  const { laden } = useKonto()
  const [gesehen, setGesehen] = useState(false)
  if (gesehen) return null

  async function verstanden() {
    setGesehen(true)
    await api('/me/warnung-gesehen', 'POST').catch(() => undefined)
    await laden()
  }

  return (
    <Nacheinander>
      <Dialog frage fest titel={t('app.hinweis_titel', 'Hinweis vom VELUN-Team')} onZu={verstanden}>
        <Schrift>«{warnung}»</Schrift>
        <Schrift art="klein" farbe="nebel">
          {t('app.hinweis_konto_normal', 'Dein Konto läuft normal weiter. Fragen? {email}', {
            email: SUPPORT_EMAIL,
          })}
        </Schrift>
        <Knopf titel={t('app.verstanden', 'Verstanden')} onPress={verstanden} />
      </Dialog>
    </Nacheinander>
  )
}
