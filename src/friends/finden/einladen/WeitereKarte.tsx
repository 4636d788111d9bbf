import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTipp } from '@/shell/einfach/einfach'
import { Auswahlkreis } from '@/shell/kit/feld/Auswahlkreis'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Handykontakt } from '../kontakteLesen'
import { alleGewaehlt, alleUmschalten, gesuchte } from './auswahl'
import type { Einladen } from './useEinladen'
import type { useReihe } from './useReihe'

export const SEITE = 50

interface Props {
  leute: readonly Handykontakt[]
  wege: Einladen
  reihe: ReturnType<typeof useReihe>
  /** Something else is the thing to do next. */
  leise?: boolean
}

/** The people of the phone book who are no members yet. */
export function WeitereKarte({ leute, wege, reihe, leise }: Props) {
  const [suche, setSuche] = useState('')
  const [zeigt, setZeigt] = useState(SEITE)
  const [wahl, setWahl] = useState<ReadonlySet<string>>(new Set())
  const gefunden = gesuchte(leute, suche)
  const gewaehlt = leute.filter(({ nummer }) => wahl.has(nummer))
  const ohneWege = !wege.wege.daten
  const zu = ohneWege || reihe.rest !== undefined
  const alle = alleGewaehlt(gefunden, wahl)

  const smsHinweis = (
    <Klein
      text={t(
        'kf.sms_hinweis',
        'Als SMS: eine Nachricht an alle. Auf vielen Handys wird daraus ein Gruppenchat — dann sehen alle die Nummern der anderen. Je nach Abo kostet eine SMS.',
      )}
    />
  )
  return (
    <Karte titel={`${t('kf.weitere_einladen', 'Weitere Kontakte einladen')} · ${leute.length}`}>
      <Knopf
        leise={leise}
        titel={mitZahl(t('kf.reihe', 'Der Reihe nach per WhatsApp'), leute)}
        disabled={zu}
        onPress={() => reihe.starten(leute, 'whatsapp')}
      />
      <Knopf
        leise
        titel={mitZahl(t('kf.reihe_sms', 'Der Reihe nach per SMS'), leute)}
        disabled={zu}
        onPress={() => reihe.starten(leute, 'sms')}
      />
      <Klein
        text={t(
          'kf.reihe_sms_hinweis',
          'Per SMS der Reihe nach: jede Person bekommt ihre eigene SMS, niemand sieht die Nummern der anderen — du tippst «Senden», kommst zurück, und die nächste öffnet sich von selbst.',
        )}
      />
      <Knopf
        leise
        titel={t('kf.alle_sms', 'Alle {n} Handykontakte per SMS einladen', { n: leute.length })}
        disabled={zu}
        onPress={() => wege.smsAnAlle(leute)}
      />
      {smsHinweis}
      <Reihenfolge reihe={reihe} />
      <Suchfeld
        wert={suche}
        onChange={(text) => {
          setSuche(text)
          setZeigt(SEITE)
        }}
        hinweis={t('pe.suchen', 'Suchen')}
      />
      <Wahl an={alle} onPress={() => setWahl(alleUmschalten(gefunden, wahl))} style={stil.zeile}>
        <Auswahlkreis an={alle} />
        <Schrift staerke={600} style={stil.name}>
          {alle
            ? t('kf.keine_waehlen', 'Auswahl aufheben')
            : mitZahl(t('kf.alle_waehlen', 'Alle auswählen'), gefunden)}
        </Schrift>
      </Wahl>
      {gefunden.slice(0, zeigt).map((wer) => (
        <Zeile
          key={wer.nummer}
          wer={wer}
          an={wahl.has(wer.nummer)}
          zu={ohneWege}
          onWahl={() => setWahl(alleUmschalten([wer], wahl))}
          onEinladen={wege.einladen}
        />
      ))}
      {gefunden.length > zeigt ? (
        <Knopf klein leise titel={t('kf.mehr', 'Mehr zeigen')} onPress={() => setZeigt(zeigt + SEITE)} />
      ) : null}
      <Klein
        text={t(
          'kf.einladen_hinweis',
          '«Einladen» öffnet WhatsApp mit diesem Kontakt und deinem Einladungstext — senden tust du. VELUN schreibt nie jemandem.',
        )}
      />
      {gewaehlt.length ? (
        <>
          <Schrift staerke={700}>{t('kf.gewaehlt', '{n} gewählt', { n: gewaehlt.length })}</Schrift>
          <View style={stil.reihe}>
            <Knopf
              klein
              titel={mitZahl(t('kf.reihe', 'Der Reihe nach per WhatsApp'), gewaehlt)}
              disabled={ohneWege}
              onPress={() => reihe.starten(gewaehlt, 'whatsapp')}
            />
            <Knopf
              klein
              leise
              titel={mitZahl(t('kf.reihe_sms', 'Der Reihe nach per SMS'), gewaehlt)}
              disabled={ohneWege}
              onPress={() => reihe.starten(gewaehlt, 'sms')}
            />
            <Knopf
              klein
              leise
              titel={mitZahl(t('kf.sms_alle', 'Als SMS an alle'), gewaehlt)}
              disabled={ohneWege}
              onPress={() => wege.smsAnAlle(gewaehlt)}
            />
          </View>
          <Klein
            text={t(
              'kf.reihe_hinweis',
              'Per WhatsApp: jeder bekommt eine eigene Nachricht — du tippst «Senden», kommst zurück, und der Nächste öffnet sich von selbst.',
            )}
          />
          {smsHinweis}
        </>
      ) : null}
    </Karte>
  )
}

/** Whom the running sequence invites next. */
function Reihenfolge({ reihe: { rest, naechster, stoppen } }: Pick<Props, 'reihe'>) {
  const [wer] = rest ?? []
  if (!rest || !wer) return null
  return (
    <View style={stil.reihe}>
      <Knopf
        klein
        titel={mitZahl(t('kf.naechster', 'Weiter: {name}', { name: wer.name }), rest)}
        onPress={naechster}
      />
      <Knopf klein leise titel={t('kf.reihe_stopp', 'Reihe stoppen')} onPress={stoppen} />
    </View>
  )
}

interface ZeileProps {
  wer: Handykontakt
  an: boolean
  zu: boolean
  onWahl: () => void
  onEinladen: Einladen['einladen']
}

function Zeile({ wer, an, zu, onWahl, onEinladen }: ZeileProps) {
  const tipp = useTipp()
  return (
    <View style={stil.zeile}>
      <Wahl an={an} aria-label={wer.name} onPress={onWahl} style={[stil.wer, { minHeight: tipp }]}>
        <Auswahlkreis an={an} />
        <Schrift numberOfLines={1} style={stil.name}>
          {wer.name}
        </Schrift>
      </Wahl>
      <Knopf
        klein
        leise
        titel={t('fs.einladen', 'Einladen')}
        disabled={zu}
        onPress={() => onEinladen(wer, 'whatsapp')}
      />
      <Rundknopf
        icon="chatbubble-outline"
        label={t('fs.per_sms', 'Per SMS')}
        groesse={tipp}
        disabled={zu}
        onPress={() => onEinladen(wer, 'sms')}
        style={zu && stil.blass}
      />
    </View>
  )
}

const Klein = ({ text }: { text: string }) => (
  <Schrift art="klein" farbe="nebel">
    {text}
  </Schrift>
)

const mitZahl = (titel: string, leute: readonly unknown[]) => `${titel} (${leute.length})`

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  wer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  name: { flex: 1 },
  blass: { opacity: 0.5 },
})
