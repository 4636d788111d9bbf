import type { Freundschaften } from '@/friends/typen'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { useKontoseite } from './kontoseite'

/** How many friends the member has, and whether others find them by their number. */
export function FreundeKarte() {
  const satz = useDaten<Freundschaften>('/me/freundschaften')
  const { stand, aendern } = useAendern(satz, useKontoseite().melden)
  const kopf = {
    name: 'freunde',
    titel: t('fs.konto_titel', 'Freunde & Kontakte'),
    icon: 'people-outline',
  } as const
  if (!stand) return satz.laedt ? <Faltkarte {...kopf} /> : null
  const { freunde, anfragen, findbar, telefon_bestaetigt } = stand
  const unauffindbar = findbar && !telefon_bestaetigt

  const setzen = (an: boolean) =>
    aendern(
      async (bisher) => ({
        ...bisher,
        ...(await api<Partial<Freundschaften>>('/me/freundschaften/findbar', 'PUT', { an })),
      }),
      (bisher) => ({ ...bisher, findbar: an }),
    )

  return (
    <Faltkarte
      {...kopf}
      stand={[freundeText(freunde.length), anfragenText(anfragen.length)].join(' · ')}
      wartet={unauffindbar}
    >
      <Einstellung
        letzte
        titel={t('fs.findbar_titel', 'Über meine Telefonnummer findbar')}
        an={findbar}
        onWechsel={setzen}
      />
      <Schrift art="klein" farbe="nebel">
        {t(
          'fs.findbar_text',
          'Neue Konten: an. Gilt nur mit bestätigter Handynummer — deine Nummer sieht niemand. Der Abgleich läuft in der App und im Web («Freunde finden»), nur verschlüsselt (Hash) und nur mit Zustimmung — VELUN speichert keine fremden Nummern.',
        )}
      </Schrift>
      {unauffindbar ? (
        <Hinweis
          art="warn"
          text={t('fs.findbar_tel', 'Damit dich jemand findet, bestätige zuerst unten deine Handynummer.')}
        />
      ) : null}
    </Faltkarte>
  )
}

const freundeText = (n: number) => (n === 1 ? t('fs.zahl_1', '1 Freund') : t('fs.zahl', '{n} Freunde', { n }))

const anfragenText = (n: number) =>
  n === 1 ? t('fs.offen_1', '1 offene Anfrage') : t('fs.offen', '{n} offene Anfragen', { n })
