import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ganzeWorte, SCHRIFT } from '@/media/kreativ/story/masse'
import { statusschrift } from '@/media/kreativ/story/statusschrift'
import type { Textstatus } from '@/media/kreativ/story/typen'
import { verwerfenFragen } from '@/media/senden/verwerfenFragen'
import { useFlaeche } from '@/media/vollbild/useFlaeche'
import { gleicht } from '@/shell/ausgang/gleiche'
import { api } from '@/shell/daten/api'
import { useEinmal } from '@/shell/daten/useEinmal'
import { useTun } from '@/shell/daten/useTun'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, BREITE, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { MusikWahl } from '../musik/MusikWahl'
import type { Statusmodus, Story, StoryGeteilt } from '../typen'
import { modusName } from './modusName'

const GRUENDE = ['#7c3aed', '#ff4f7a', '#0ea5e9', '#16a34a', '#f59e0b', '#111827', '#be185d', '#0f766e']
const SCHRIFTEN = Object.keys(SCHRIFT) as (keyof typeof SCHRIFT)[]
const ZEICHEN_MAX = 700

interface Props {
  privat?: Statusmodus
  musik: string
  onMusik: (id: string) => void
  onZu: () => void
  onGeteilt: () => void
}

/** A few words on a colour, for friends. */
export function TextNeu({ privat, musik, onMusik, onZu, onGeteilt }: Props) {
  const { top, bottom } = useSafeAreaInsets()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const einmal = useEinmal()
  const { flaeche, messen } = useFlaeche()
  const [text, setText] = useState('')
  const [grund, setGrund] = useState(0)
  const [schnitt, setSchnitt] = useState(0)
  const hintergrund = GRUENDE[grund]
  const schrift = SCHRIFTEN[schnitt] ?? 'klar'
  const familie = statusschrift(schrift)
  const leer = text.trim() === ''

  const teilen = () =>
    tu(async () => {
      const status: Textstatus = { text: text.trim(), hintergrund, schrift }
      const ruf = { ...status, sichtbarkeit: 'freunde', ...(musik && { musik }) }
      const { status: stand, reason } = await einmal<Partial<StoryGeteilt>>(
        JSON.stringify(ruf),
        (name) => api('/me/stories/text', 'POST', ruf, { name }),
        async () => {
          const meine = (await api<Story[] | null>('/me/stories')) ?? []
          return meine.find(({ overlay }) => gleicht(overlay?.textstatus, status))
        },
      )
      if (stand === 'rejected') throw new Error(reason)
      onGeteilt()
    })

  const zu = async () => {
    if (!laeuft && (leer || (await verwerfenFragen()))) onZu()
  }

  return (
    <Schicht gleitet name={t('wa.ak_text', 'Text-Status schreiben')} onZu={zu}>
      <View style={[stil.seite, { backgroundColor: hintergrund, paddingTop: top, paddingBottom: bottom }]}>
        <TastaturRaum style={stil.spalte}>
          <View style={stil.leiste}>
            <Rundknopf
              aufBild
              icon="close"
              label={t('g.abbrechen', 'Abbrechen')}
              groesse={TIPP}
              onPress={zu}
            />
            <View style={stil.musik}>
              <MusikWahl wert={musik} onWahl={onMusik} />
            </View>
            <Tippflaeche
              role="button"
              aria-label={t('wa.te_schrift', 'Schrift wechseln')}
              onPress={() => setSchnitt((schnitt + 1) % SCHRIFTEN.length)}
              style={stil.rund}
            >
              <Schrift aria-hidden groesse={20} farbe="#ffffff" style={familie}>
                T
              </Schrift>
            </Tippflaeche>
            <Rundknopf
              aufBild
              icon="color-palette"
              label={t('wa.te_farbe', 'Hintergrund wechseln')}
              groesse={TIPP}
              onPress={() => setGrund((grund + 1) % GRUENDE.length)}
            />
          </View>
          <View {...messen} style={stil.mitte}>
            <Eingabe
              autoFocus
              multiline
              placeholder={t('wa.te_platz', 'Status schreiben')}
              placeholderTextColor="rgba(255,255,255,.75)"
              maxLength={ZEICHEN_MAX}
              value={text}
              onChangeText={(neu) => {
                setText(neu)
                setFehler('')
              }}
              // A long one scrolls: it would run over the buttons.
              style={[
                stil.feld,
                familie,
                flaeche && ganzeWorte(text, flaeche.breite - 2 * RAND_FELD),
                { maxHeight: flaeche?.hoehe },
              ]}
            />
          </View>
          {fehler ? <Hinweis art="warn" text={fehler} /> : null}
          <View style={[stil.leiste, stil.fuss]}>
            <View style={stil.fuer}>
              <Icon name="lock-closed" size={14} color="#fff" />
              <Schrift art="klein" farbe="#ffffff" numberOfLines={1} style={stil.schmal}>
                {modusName(privat)}
              </Schrift>
            </View>
            <Schrift art="klein" farbe="#ffffff" style={stil.zahl}>
              {`${text.length} / ${ZEICHEN_MAX}`}
            </Schrift>
            <Rundknopf
              aufBild
              icon="send"
              label={t('wa.te_teilen', 'Status teilen')}
              groesse={52}
              disabled={leer || laeuft}
              onPress={teilen}
            />
          </View>
        </TastaturRaum>
      </View>
    </Schicht>
  )
}

/** With it a line is as long as for those who look at the status. */
const RAND_FELD = ABSTAND.m

const stil = StyleSheet.create({
  seite: { flex: 1 },
  spalte: { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center', padding: ABSTAND.m },
  leiste: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  // The room above the keyboard sets its own padding there.
  fuss: { paddingBottom: ABSTAND.m },
  musik: { flex: 1, alignItems: 'flex-end' },
  rund: {
    width: TIPP,
    height: TIPP,
    borderRadius: TIPP / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(22,10,28,.55)',
  },
  mitte: { flex: 1, justifyContent: 'center' },
  feld: {
    paddingHorizontal: RAND_FELD,
    borderWidth: 0,
    backgroundColor: 'transparent',
    color: '#fff',
    textAlign: 'center',
  },
  // On a ground of its own: white on yellow can't be read.
  fuer: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.xs,
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
    borderRadius: 999,
    backgroundColor: 'rgba(22,10,28,.55)',
  },
  schmal: { flexShrink: 1 },
  zahl: {
    marginLeft: 'auto',
    paddingHorizontal: ABSTAND.s,
    paddingVertical: ABSTAND.xs,
    borderRadius: 999,
    backgroundColor: 'rgba(22,10,28,.55)',
  },
})
