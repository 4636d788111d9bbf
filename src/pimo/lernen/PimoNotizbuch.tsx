import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { NOTIZ_MAX } from '../grenzen'
import type { Notiz, Notizbuch } from '../typen'

/** The sentences that Pimo keeps about the member, who can change and remove each. */
export function PimoNotizbuch() {
  const buch = useDaten<Notizbuch>('/me/pimo/notizbuch')
  const { tu, laeuft, fehler } = useTun()
  const [entwurf, setEntwurf] = useState<Notiz>()

  const senden = (id: string, method: 'PUT' | 'DELETE', text?: string) =>
    tu(async () => {
      await api(pfad`/me/pimo/notizbuch/${id}`, method, text && { text })
      await buch.neuLaden()
      setEntwurf(undefined)
    })

  const { learning_ok = true, notizen = [] } = buch.daten ?? {}
  return (
    <View style={stil.buch}>
      <Schrift art="neben" farbe="nebel">
        {t(
          'ml.notizbuch_text',
          'Kurze Sätze aus deinen Gesprächen mit PIMO — gespeichert erst nach deinem Ja. Nie aus Chats mit anderen, nie Gesundheit oder geschützte Räume. Du kannst jeden Eintrag ändern oder entfernen.',
        )}
      </Schrift>
      {buch.fehler ? <Fehler text={buch.fehler} nochmal={buch.neuLaden} /> : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {learning_ok ? null : (
        <Hinweis
          art="warn"
          text={t(
            'ml.notizbuch_aus',
            '«PIMO darf lernen» ist aus — PIMO merkt sich nichts Neues. Einschalten unter Konto › PIMO lernt dich kennen.',
          )}
        />
      )}
      {buch.daten && !notizen.length ? (
        <Schrift farbe="nebel">
          {t('ml.notizbuch_leer', 'Noch nichts. Erzähl PIMO im Gespräch, was dir wichtig ist.')}
        </Schrift>
      ) : null}
      {notizen.map((notiz) => (
        <View key={notiz.id} style={[stil.notiz, { borderColor: F.linie, backgroundColor: F.nacht }]}>
          {entwurf?.id === notiz.id ? (
            <Eingabe
              autoFocus
              multiline
              aria-label={notiz.text}
              value={entwurf.text}
              // One sentence: it wraps, and has no lines of its own.
              onChangeText={(text) => setEntwurf({ ...notiz, text: text.replace(/\n/g, ' ') })}
              maxLength={NOTIZ_MAX}
              style={stil.satz}
            />
          ) : (
            <Schrift>{notiz.text}</Schrift>
          )}
          <View style={stil.knoepfe}>
            {entwurf?.id === notiz.id ? (
              <Knopf
                klein
                titel={t('g.speichern', 'Speichern')}
                disabled={!entwurf.text.trim()}
                laedt={laeuft}
                onPress={() => senden(notiz.id, 'PUT', entwurf.text.trim())}
              />
            ) : (
              <Knopf klein leise titel={t('ml.aendern', 'Ändern')} onPress={() => setEntwurf(notiz)} />
            )}
            <Knopf
              klein
              leise
              titel={t('ml.entfernen', 'Entfernen')}
              disabled={laeuft}
              onPress={() => senden(notiz.id, 'DELETE')}
            />
          </View>
        </View>
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  buch: { gap: ABSTAND.m },
  notiz: { gap: ABSTAND.m, padding: ABSTAND.m, borderWidth: 1, borderRadius: R.mittel },
  satz: { minHeight: 76, textAlignVertical: 'top' },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s },
})
