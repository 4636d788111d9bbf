import { StyleSheet, View } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chip } from '@/shell/kit/feld/Chip'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { hatProfil } from '@/shell/konto/hatProfil'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { KURZVIDEO_TEXT_MAX } from '../grenzen'
import { raumName } from '../worte'
import type { Entwurf } from './unterwegs'
import type { useHochladen } from './useHochladen'

type Props = Pick<ReturnType<typeof useHochladen>, 'entwurf' | 'setEntwurf' | 'tauschen' | 'hochladen'>

/** What its author says of a new video before it leaves. */
export function VideoNeu({ entwurf, setEntwurf, tauschen, hochladen }: Props) {
  const { tu, fehler } = useTun()
  const zu = () => setEntwurf(undefined)
  return (
    <Blatt
      hoch
      offen={entwurf !== undefined}
      titel={t('kv.neu_titel', 'Video für Entdecken')}
      onClose={zu}
      fehler={fehler}
      fuss={
        <View style={stil.knoepfe}>
          <Knopf titel={t('kv.hochladen', 'Hochladen')} onPress={hochladen} />
          {entwurf?.auftrag ? (
            <Knopf leise titel={t('kv.anderes', 'Anderes Video wählen')} onPress={() => tu(tauschen)} />
          ) : null}
          <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={zu} />
        </View>
      }
    >
      {entwurf && (
        <Angaben
          entwurf={entwurf}
          aendern={(neu) => setEntwurf((bisher) => bisher && { ...bisher, ...neu })}
        />
      )}
    </Blatt>
  )
}

function Angaben({ entwurf, aendern }: { entwurf: Entwurf; aendern: (neu: Partial<Entwurf>) => void }) {
  const { raeume = [] } = useDaten<{ raeume?: string[] }>('/me/kurzvideos/raeume').daten ?? {}
  const { text, raum, oeffentlich } = entwurf
  const { me } = useKonto()
  return (
    <Blattrolle contentContainerStyle={stil.inhalt}>
      <Eingabe
        placeholder={t('kv.text', 'Text (freiwillig)')}
        value={text}
        onChangeText={(neu) => aendern({ text: neu })}
        maxLength={KURZVIDEO_TEXT_MAX}
        multiline
      />
      <View style={stil.gruppe}>
        <Schrift art="neben" staerke={600}>
          {t('kv.raum', 'Raum (freiwillig)')}
        </Schrift>
        {/* In one line: the rooms come later, and what lies below stays in its place. */}
        <Rollreihe keyboardShouldPersistTaps="handled" style={stil.rollen} contentContainerStyle={stil.rand}>
          <View role="radiogroup" aria-label={t('kv.raum', 'Raum (freiwillig)')} style={stil.raeume}>
            {['', ...raeume].map((einer) => (
              <Chip
                key={einer}
                rolle="radio"
                text={einer ? raumName(einer) : t('kv.kein_raum', 'Kein Raum')}
                an={einer === raum}
                onPress={() => aendern({ raum: einer })}
              />
            ))}
          </View>
        </Rollreihe>
        <Schrift art="klein" farbe="nebel">
          {t(
            'kv.raum_hinweis',
            'Nur offene Räume. Geschützte Räume bleiben privat und kommen nie nach Entdecken.',
          )}
        </Schrift>
      </View>
      {hatProfil(me) ? (
        <View>
          <SchalterZeile
            label={t('kv.oeffentlich', 'Auf Entdecken zeigen (öffentlich)')}
            wert={oeffentlich}
            setzen={(neu) => aendern({ oeffentlich: neu })}
          />
          <Schrift art="klein" farbe="nebel">
            {t(
              'kv.oeffentlich_t',
              'Dann sehen es auch Menschen, die du nicht kennst. Ohne Häkchen siehst nur du es. Du kannst es jederzeit ändern.',
            )}
          </Schrift>
        </View>
      ) : (
        <Schrift farbe="nebel">{t('kv.st_privat', 'Nur für dich')}</Schrift>
      )}
      <Schrift art="klein" farbe="nebel">
        {t(
          'kv.pruefung_t',
          'Bevor andere es sehen, prüfen wir es. Der Ort wird nur grob gespeichert, keine Daten aus der Datei.',
        )}
      </Schrift>
    </Blattrolle>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  gruppe: { gap: ABSTAND.s },
  rollen: { marginHorizontal: -RAND },
  rand: { paddingHorizontal: RAND },
  raeume: { flexDirection: 'row', gap: ABSTAND.s },
  knoepfe: { gap: ABSTAND.s },
})
