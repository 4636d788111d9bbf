import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { AnlassProps } from './AnlassKarte'
import type { Anlass } from './typen'
import { andersWaehlen, kommende, useFestlegen } from './useFestlegen'

/** Whoever asked sees here what suits most, and decides. */
export function Planerkasten({ a, onNeu }: AnlassProps) {
  const { tu, fehler, setFehler } = useTun()
  const { festlegen, laeuft } = useFestlegen(a, onNeu, setFehler)
  const { vorschlag, termine } = a
  const vorbei = !kommende(termine).length

  async function anders() {
    const wahl = await andersWaehlen(a)
    if (wahl) festlegen(wahl)
  }

  async function absagen() {
    const ja = t('anl.absagen', 'Anlass absagen')
    if (!(await bestaetigen(t('anl.absagen_frage', 'Anlass wirklich absagen?'), ja))) return
    await tu(async () => {
      try {
        await api(pfad`/me/anlaesse/${a.id}/absagen`, 'POST')
      } finally {
        // Also after a refusal: it may have been fixed on another device.
        await onNeu()
      }
    })
  }

  return (
    <View style={[stil.kasten, { backgroundColor: F.pflaumeHell }]}>
      <Schrift staerke={600}>
        ✦ {vorbei ? t('anl.alle_vorbei', 'Alle Termine sind vorbei.') : rat(vorschlag)}
      </Schrift>
      {vorschlag ? (
        <Knopf
          klein
          titel={t('anl.so', 'So festlegen')}
          laedt={laeuft}
          onPress={() => festlegen(vorschlag)}
        />
      ) : null}
      {vorbei ? null : (
        <Knopf
          klein
          leise
          titel={t('anl.anders', 'Anders festlegen …')}
          disabled={laeuft}
          onPress={() => void anders()}
        />
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Textknopf mittig titel={t('anl.absagen', 'Anlass absagen')} onPress={() => void absagen()} />
    </View>
  )
}

function rat(vorschlag: Anlass['vorschlag']): string {
  if (!vorschlag) return t('anl.wartet', 'PIMO wartet auf die ersten Stimmen.')
  const { start, ja, ort } = vorschlag
  const satz = t('anl.vorschlag', 'PIMO schlägt vor: {wann} hat die meisten Zusagen ({n}).', {
    wann: wann(start),
    n: ja,
  })
  return ort ? `${satz} 📍 ${ort}` : satz
}

const stil = StyleSheet.create({
  kasten: { gap: ABSTAND.s, padding: ABSTAND.m, borderRadius: R.mittel },
})
