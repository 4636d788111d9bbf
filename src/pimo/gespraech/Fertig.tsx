import { useRouter } from 'expo-router'
import { useDaten } from '@/shell/daten/useDaten'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { schrittZiel } from '../einrichtung/schritte'
import type { EinrichtungStand } from '../typen'

/** The talk is over: the basics come next, or what is still missing after them. */
export function Fertig({ leer }: { leer: boolean }) {
  const router = useRouter()
  const { daten } = useDaten<EinrichtungStand>('/me/einrichtung?app=1')
  if (!daten) return null
  const { schritte, jetzt = '' } = daten
  const grundlagen = schritte.some(({ schritt, erledigt }) => schritt === 'suche' && !erledigt)
  const naechster = schritte.find(({ schritt }) => schritt === jetzt)
  const gefuellt = grundlagen
    ? t('pimo.fertig_text', 'Dein Persönlichkeitsprofil ist gefüllt. Als Nächstes: Fotos und die Grundlagen.')
    : t('pimo.fertig_gefuellt', 'Dein Persönlichkeitsprofil ist gefüllt.')
  return (
    <Karte titel={t('pimo.fertig_titel', "Das war's — danke.")}>
      {leer ? null : <Schrift farbe="nebel">{gefuellt}</Schrift>}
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
