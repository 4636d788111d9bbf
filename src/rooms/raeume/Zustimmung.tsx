import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Themenraum } from '../typen'
import { Gesundheitshinweis } from './Gesundheitshinweis'
import { type Zusage, zusagenFuer } from './zusagen'

interface Props {
  raum: string
  thema: Themenraum
  offen: boolean
  onZu: () => void
  onJa: (zugesagt: readonly Zusage[]) => void
}

/** Says what a room asks of its members, before one is in it. */
export function Zustimmung({ raum, thema, offen, onZu, onJa }: Props) {
  const { warn, schutz } = thema
  const zusagen = zusagenFuer(thema)
  const [ja, setJa] = useState<readonly Zusage[]>([])
  return (
    <Blatt
      hoch
      offen={offen}
      titel={t(`raum.${raum}`, raum)}
      unter={warn || schutz ? t('ui.geschuetzt', 'Geschützter Raum') : undefined}
      onClose={onZu}
      fuss={
        <Knopf
          titel={t('ui.raum_oeffnen', 'Raum öffnen')}
          disabled={ja.length < zusagen.length}
          onPress={() => onJa(ja)}
        />
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {warn && (
          <Hinweis
            art="warn"
            text={t(
              'raum.warn',
              'Bevor du diesen Raum ankreuzt: Alles nur zwischen Erwachsenen, freiwillig, jederzeit widerrufbar. Ein Nein ist vollständig — Drängen ist ein Meldegrund. Beim Treffen: öffentlicher Ort zuerst, «Treffen teilen» an eine Vertrauensperson, kein Geld, keine Fotos unter Druck. Gesundheit: Schutz ist Sache beider. Keine expliziten Bilder in der App; Melden geht mit einem Tipp, ein Mensch schaut innerhalb von 24 Stunden.',
            )}
          />
        )}
        {schutz === 'gesundheit' && <Gesundheitshinweis />}
        {schutz === 'vertraulich' && (
          <Hinweis
            art="warn"
            text={t(
              'launch.vertraulich_text',
              'Was du hier siehst, bleibt hier: keine Weitergabe von Ideen, Zahlen oder Namen an Dritte. Details anderer siehst du erst nach dieser Bestätigung — manche erst nach einer Verbindung. Keine Anlageberatung, kein öffentliches Angebot.',
            )}
          />
        )}
        {zusagen.map((eine) => (
          <SchalterZeile
            key={eine}
            label={zusageText(eine, warn)}
            wert={ja.includes(eine)}
            setzen={(an) => setJa(an ? [...ja, eine] : ja.filter((andere) => andere !== eine))}
          />
        ))}
        {warn && (
          <Schrift art="neben" farbe="nebel">
            {t(
              'ui.geschuetzt_radar',
              'Mit diesem Raum bist du automatisch nicht mehr im Umkreis-Radar. Die Angaben sind verschlüsselt und gehen nie an eine KI.',
            )}
          </Schrift>
        )}
      </Blattrolle>
    </Blatt>
  )
}

function zusageText(zusage: Zusage, warn?: boolean): string {
  switch (zusage) {
    case 'hinweis_ok':
      return warn
        ? t('raum.warn_ok', 'Gelesen und verstanden')
        : t(
            'ui.regeln_ok',
            'Business: Ich habe die Raumregeln gelesen (kein Abwerben, Verkauf nur auf Anfrage).',
          )
    case 'volljaehrig_ok':
      return t('raum.volljaehrig', 'Ich bestätige: Ich bin mindestens 18 Jahre alt.')
    case 'gesundheit_ok':
      return t(
        'ges.einwilligung',
        'Ich willige ausdrücklich ein, dass VELUN meine Angaben in diesem Raum (Gesundheitsdaten) verschlüsselt speichert und nur im Raum «Gesundheit» für Vorschläge nutzt — nie für Werbung, nie für eine KI, nie auf Karten ausserhalb. Widerrufbar im Konto.',
      )
    case 'vertraulich_ok':
      return t('launch.vertraulich_ok', 'Ich bestätige die Vertraulichkeit.')
  }
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
