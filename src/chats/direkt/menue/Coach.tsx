import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Pimosatz } from '@/shell/kit/Pimosatz'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { geaendert } from '../../verfassen/entwurf'
import { useEntwuerfe } from '../../verfassen/useEntwuerfe'
import type { Coachrat } from './typen'

interface Props {
  chat: string
  /** What the member asks, unless they ask something else. */
  frage?: string
  onZu: () => void
}

/** Pimo advises the member on the next line, and drafts one. */
export function Coach({ chat, frage: anfang = '', onZu }: Props) {
  const [frage, setFrage] = useState(anfang)
  const [antwort, setAntwort] = useState<Coachrat>()
  const { tu, laeuft, fehler } = useTun()
  const { aendern } = useEntwuerfe(chat, '')

  const fragen = () =>
    tu(async () => {
      const weg = pfad`/me/chats/${chat}/coach`
      setAntwort(await api<Coachrat>(weg, 'POST', { frage }).catch(ohneEinwilligung))
    })

  function uebernehmen(text: string) {
    aendern((alle) => geaendert(alle, { text }))
    onZu()
  }

  return (
    <Dialog fest titel={t('chat.coach_titel', 'PIMO als Coach')} onZu={onZu}>
      <Schrift art="neben" farbe="nebel">
        {t(
          'chat.coach_text',
          'PIMO (KI) sieht dein Profil und die letzten zehn Nachrichten. Der Rat ist ein Rat, der Entwurf ein Entwurf — du entscheidest.',
        )}
      </Schrift>
      <Eingabe
        multiline
        placeholder={t('app.coach_platz', 'z.B. Wie antworte ich locker?')}
        maxLength={500}
        value={frage}
        onChangeText={setFrage}
        style={stil.frage}
      />
      {antwort ? (
        <View aria-live="polite" style={stil.antwort}>
          <Pimosatz text={antwort.rat} />
          {antwort.entwurf ? (
            <>
              <Schrift style={[stil.entwurf, { borderColor: F.linie, backgroundColor: F.nacht }]}>
                {antwort.entwurf}
              </Schrift>
              <Knopf
                klein
                leise
                titel={t('chat.entwurf_uebernehmen', 'Entwurf ins Eingabefeld')}
                onPress={() => uebernehmen(antwort.entwurf ?? '')}
              />
            </>
          ) : null}
        </View>
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Knopf titel={t('chat.coach_fragen', 'PIMO fragen')} laedt={laeuft} onPress={fragen} />
      <Knopf leise titel={t('g.schliessen', 'Schliessen')} onPress={onZu} />
    </Dialog>
  )
}

function ohneEinwilligung(fehler: Error): never {
  if (!(fehler instanceof ApiFehler) || fehler.status !== 403) throw fehler
  throw new Error(t('js.coach_ki', 'Der Coach braucht die KI-Einwilligung — unter Konto → Einwilligungen.'))
}

const stil = StyleSheet.create({
  frage: { minHeight: 96, textAlignVertical: 'top' },
  antwort: { gap: ABSTAND.m },
  entwurf: { padding: ABSTAND.m, borderWidth: 1, borderRadius: R.klein, overflow: 'hidden' },
})
