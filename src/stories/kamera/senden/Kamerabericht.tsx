import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { spueren } from '@/platform/haptik'
import { ausgang } from '@/shell/ausgang/ausgang'
import { fraglichText, istFraglich } from '@/shell/ausgang/haengt'
import { useWartende } from '@/shell/ausgang/useWartende'
import { abfragen } from '@/shell/daten/abfragen'
import { fragen } from '@/shell/fragen/frage'
import { Erscheint } from '@/shell/kit/bewegung/Erscheint'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { allesDa, bericht, dank, KAMERA, type Kamerabild, type Kamerapost, nochmalAn } from './ergebnis'

const DANK_MS = 2200

/** Of these the member has been asked in this run. */
const gefragt = new Set<string>()

/** Says on any screen how it went with what the camera has sent. */
export function Kamerabericht(_: { an: boolean }) {
  const { top } = useSafeAreaInsets()
  const alle = useWartende<Kamerabild>(KAMERA)
  const fertig = alle.find((einer) => einer.angekommen && allesDa(einer))
  const offen = alle.find((einer) => istOffen(einer) && !gefragt.has(einer.id))
  const [worte, setWorte] = useState('')

  useEffect(() => {
    if (!fertig) return
    setWorte(dank(fertig))
    spueren('erfolg')
    ausgang.gezeigt(fertig.id)
    // The chat to which the camera has led back, or the ring, shows it at once.
    abfragen.refetchQueries({ type: 'active' })
  }, [fertig])

  useEffect(() => {
    if (!worte) return
    const uhr = setTimeout(() => setWorte(''), DANK_MS)
    return () => clearTimeout(uhr)
  }, [worte])

  useEffect(() => {
    if (offen) nachfragen(offen)
  }, [offen])

  return worte ? (
    <View style={[stil.ort, { top: top + ABSTAND.xxl + ABSTAND.xl }]}>
      <Erscheint style={[stil.schild, { backgroundColor: F.pflaumeHell }]}>
        <Schrift role="status" aria-live="polite" staerke={700}>
          {worte}
        </Schrift>
      </Erscheint>
    </View>
  ) : null
}

/** It has not reached everybody, and waits for the member. */
export const istOffen = (einer: Kamerapost): boolean =>
  Boolean(einer.fehler) || (einer.angekommen === true && !allesDa(einer))

/** What is to become of it. Left alone it stays, and the camera shows that it does. */
export async function nachfragen(post: Kamerapost): Promise<void> {
  gefragt.add(post.id)
  const fraglich = istFraglich(post)
  const antwort = await fragen({
    titel: fraglich
      ? fraglichText()
      : post.fehler
        ? t('kam.nicht_gesendet', 'Deine Aufnahme ging nicht durch.')
        : t('kam.teils', 'Nicht alles ging durch — siehe unten.'),
    text: fraglich ? undefined : (post.fehler ?? bericht(post)),
    knoepfe: [
      {
        wahl: 'nochmal',
        titel: fraglich ? t('gc.nochmal_senden', 'Nochmal senden') : t('gc.nochmals', 'Nochmals'),
      },
      { wahl: 'spaeter', titel: t('g.schliessen', 'Schliessen'), art: 'leise' },
      { wahl: 'verwerfen', titel: t('app.verwerfen', 'Verwerfen'), art: 'gefahr' },
    ],
  })
  if (antwort?.wahl === 'nochmal') {
    gefragt.delete(post.id)
    ausgang.geaendert(post.id, { bild: post.bild, ruf: nochmalAn(post) })
  } else if (antwort?.wahl === 'verwerfen') ausgang.verwerfen(post.id)
}

const stil = StyleSheet.create({
  ort: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  schild: { paddingVertical: ABSTAND.m, paddingHorizontal: ABSTAND.l, borderRadius: R.pille },
})
