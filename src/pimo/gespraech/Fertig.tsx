import { useRouter } from 'expo-router'
import { useDaten } from '@/shell/daten/useDaten'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { schrittZiel } from '../einrichtung/schritte'
import type { EinrichtungStand } from '../typen'

interface Props {
  /** The member has passed over every question. */
  leer: boolean
  /** Something that Pimo has understood waits for a yes or no. */
  offen: boolean
}

/** The talk is over: the basics come next, or what is still missing after them. */
export function Fertig({ leer, offen }: Props) {
  const router = useRouter()
  const { daten } = useDaten<EinrichtungStand>('/me/einrichtung?app=1')
  if (!daten) return null
  const { schritte, jetzt = '' } = daten
  const grundlagen = schritte.some(({ schritt, erledigt }) => schritt === 'suche' && !erledigt)
  const naechster = schritte.find(({ schritt }) => schritt === jetzt)
  const wieWeit = () => {
    if (offen)
      return t(
        'pimo.fertig_offen',
        'In dein Profil kommt, was du oben bestätigst. Was noch offen ist, wartet bei PIMO auf dich.',
      )
    return grundlagen
      ? t(
          'pimo.fertig_text',
          'Dein Persönlichkeitsprofil ist gefüllt. Als Nächstes: Fotos und die Grundlagen.',
        )
      : t('pimo.fertig_gefuellt', 'Dein Persönlichkeitsprofil ist gefüllt.')
  }
  return (
    <Karte titel={t('pimo.fertig_titel', "Das war's — danke.")}>
      {leer && !offen ? null : <Schrift farbe="nebel">{wieWeit()}</Schrift>}
      {grundlagen ? (
        <Knopf
          titel={t('pimo.weiter_grundlagen', 'Weiter: die Grundlagen')}
          onPress={() => router.replace('/einrichten')}
        />
      ) : (
        <Knopf
          titel={
            naechster
              ? t('af.weiter_zu', 'Weiter: {schritt}', { schritt: naechster.titel })
              : t('af.ok', 'Alles klar')
          }
          onPress={() => router.replace(schrittZiel(jetzt) ?? '/(tabs)/pimo')}
        />
      )}
    </Karte>
  )
}
