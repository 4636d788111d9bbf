import { StyleSheet, View } from 'react-native'
import type { Freund } from '@/friends/typen'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Rund } from '@/shell/kit/bild/Rund'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Option } from '@/shell/kit/blatt/Option'
import { Schalter } from '@/shell/kit/feld/Schalter'
import { Wahl as Waehlbar } from '@/shell/kit/feld/Wahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { umgeschaltet } from '@/shell/umgeschaltet'
import type { Statusmodus, Statusprivat } from '../typen'
import { modusName } from './modusName'
import { nachgefuehrt, type Statuswahl } from './nachgefuehrt'

/** What the member is about to decide; both lists stay, whichever counts. */
export interface Wahl extends Statuswahl {
  /** As the sheet began. */
  vorher: Statuswahl
  freunde: readonly Freund[]
}

export async function geltende(): Promise<Statuswahl> {
  const { modus, ausser, nur } = await api<Statusprivat>('/me/status/privat')
  const ids = (leute: Statusprivat['nur']) => leute.map(({ user_id }) => user_id)
  return { modus, ausser: ids(ausser), nur: ids(nur) }
}

interface Props {
  /** The sheet is open while there is one. */
  wahl?: Wahl
  onWahl: (wahl?: Wahl) => void
  onGespeichert: () => void
}

const MODI: readonly Statusmodus[] = ['kontakte', 'ausser', 'nur']

/** Who sees the member's status. */
export function Datenschutz({ wahl, onWahl, onGespeichert }: Props) {
  const { tu, laeuft, fehler, setFehler } = useTun()
  const zu = () => {
    setFehler('')
    onWahl(undefined)
  }
  const speichern = () =>
    tu(async () => {
      if (!wahl) return
      await api('/me/status/privat', 'PUT', nachgefuehrt(wahl.vorher, wahl, await geltende()))
      onGespeichert()
    })
  return (
    <Blatt
      hoch
      offen={wahl !== undefined}
      titel={t('wa.dp_titel', 'Status-Datenschutz')}
      unter={t('wa.dp_frage', 'Wer kann meine Status-Updates sehen?')}
      onClose={zu}
      fuss={
        <View style={stil.knoepfe}>
          <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={zu} style={stil.knopf} />
          <Knopf
            titel={t('g.speichern', 'Speichern')}
            laedt={laeuft}
            onPress={speichern}
            style={stil.knopf}
          />
        </View>
      }
    >
      {wahl ? (
        <Blattrolle contentContainerStyle={stil.inhalt}>
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
          <View role="radiogroup">
            {MODI.map((modus) => (
              <Option
                key={modus}
                k={modus}
                l={modus === 'kontakte' ? modusName(modus) : `${modusName(modus)} (${wahl[modus].length})`}
                an={modus === wahl.modus}
                onPress={() => onWahl({ ...wahl, modus })}
              />
            ))}
          </View>
          {wahl.modus === 'kontakte' ? null : <Leute wahl={wahl} welche={wahl.modus} onWahl={onWahl} />}
          <Schrift art="klein" farbe="nebel">
            {t(
              'wa.dp_hinweis',
              'Gilt sofort, auch für deinen laufenden Status. Wen du ausschliesst, erfährt es nicht.',
            )}
          </Schrift>
        </Blattrolle>
      ) : null}
    </Blatt>
  )
}

interface LeuteProps {
  wahl: Wahl
  welche: 'ausser' | 'nur'
  onWahl: (wahl: Wahl) => void
}

function Leute({ wahl, welche, onWahl }: LeuteProps) {
  const gewaehlt = wahl[welche]
  const umschalten = (wer: string) =>
    onWahl({
      ...wahl,
      [welche]: umgeschaltet(gewaehlt, wer),
    })
  return (
    <View style={stil.leute}>
      <Schrift role="heading" aria-level={3} art="neben" staerke={700}>
        {welche === 'ausser'
          ? t('wa.dp_ausser_t', 'Diese Kontakte sehen deinen Status nicht')
          : t('wa.dp_nur_t', 'Nur diese Kontakte sehen deinen Status')}
      </Schrift>
      {wahl.freunde.length ? null : (
        <Schrift farbe="nebel">{t('ka.keine_freunde', 'Noch keine Freunde — lade sie ein.')}</Schrift>
      )}
      {wahl.freunde.map(({ user_id, name, foto }) => (
        <Waehlbar
          key={user_id}
          rolle="switch"
          an={gewaehlt.includes(user_id)}
          aria-label={name}
          onPress={() => umschalten(user_id)}
          style={stil.person}
        >
          <Rund name={name} uid={user_id} foto={foto} groesse={40} />
          <Schrift numberOfLines={1} style={stil.name}>
            {name}
          </Schrift>
          <Schalter an={gewaehlt.includes(user_id)} />
        </Waehlbar>
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s },
  knopf: { flex: 1 },
  leute: { gap: ABSTAND.xs },
  person: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: 52 },
  name: { flex: 1 },
})
