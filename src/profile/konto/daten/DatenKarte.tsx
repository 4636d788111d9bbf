import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Passwortfeld } from '@/auth/felder/Passwortfeld'
import { verlustFragen } from '@/shell/ausgang/abmeldenFragen'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import type { Loeschfolgen } from '../../typen'
import { useKontoseite } from '../kontoseite'

/** So many appointments a question can name. */
const GENANNT = 6

/** The member's data to take along, and the way out. */
export function DatenKarte({ me }: { me: Me }) {
  const { melden } = useKontoseite()
  const { abmelden } = useKonto()
  const { tu, laeuft } = useTun(melden)
  const [offen, setOffen] = useState(false)
  const [passwort, setPasswort] = useState('')
  const mitPasswort = !me.loeschen_ohne_passwort

  async function loeschen() {
    const frage = t('app.wirklich_loeschen', 'Wirklich löschen?')
    const { abgesagt, verdienst } = await api<Loeschfolgen>('/me/loeschung').catch(
      (): Loeschfolgen => ({ abgesagt: [] }),
    )
    const folge = [
      t('app.loeschen_t', 'Du wirst abgemeldet. Zum Abbrechen einfach wieder anmelden.'),
      abgesagt.length > 0 &&
        t(
          'app.loeschen_absagen',
          'Das sagen wir nach einem Tag für dich ab, was früher beginnt, sofort: {was}.',
          { was: [...abgesagt.slice(0, GENANNT), ...(abgesagt.length > GENANNT ? ['…'] : [])].join(', ') },
        ),
      verdienst,
    ]
      .filter(Boolean)
      .join('\n\n')
    if (!(await bestaetigen(frage, t('app.loeschen', 'Löschen'), folge)) || !(await verlustFragen())) return
    await tu(async () => {
      await api('/me/loeschung', 'POST', { passwort: mitPasswort ? passwort : '' })
      await abmelden()
    })
  }

  return (
    <Faltkarte name="daten" titel={t('konto.daten', 'Meine Daten')} icon="download-outline">
      <Schrift art="neben" farbe="nebel">
        {t(
          'app.daten_text',
          'Export als ZIP über die Website (Konto → Meine Daten). Löschen: 30 Tage Frist, danach alles physisch weg.',
        )}
      </Schrift>
      <Knopf
        klein
        leise
        icon="download-outline"
        titel={t('ui.export', 'Export herunterladen')}
        onPress={() => portalOeffnen('/konto')}
        style={stil.knopf}
      />
      {me.deletion_at ? null : (
        <Knopf
          klein
          leise
          titel={t('konto.loeschen', 'Konto löschen …')}
          onPress={() => setOffen(!offen)}
          style={stil.knopf}
        />
      )}
      <Platz luecke={10}>
        {offen && !me.deletion_at ? (
          <View style={stil.felder}>
            {mitPasswort ? (
              <Passwortfeld
                aria-label={t('konto.loesch_pw', 'Zur Sicherheit dein Passwort')}
                placeholder={t('konto.loesch_pw', 'Zur Sicherheit dein Passwort')}
                value={passwort}
                onChangeText={setPasswort}
              />
            ) : null}
            <Knopf
              klein
              leise
              titel={t('konto.loesch_ja', 'Löschung in 30 Tagen bestätigen')}
              laedt={laeuft}
              onPress={loeschen}
              style={stil.knopf}
            />
          </View>
        ) : null}
      </Platz>
    </Faltkarte>
  )
}

const stil = StyleSheet.create({ felder: { gap: 10 }, knopf: { alignSelf: 'flex-start' } })
