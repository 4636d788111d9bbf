import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'

interface Props {
  chat: string
  name: string
  offen: boolean
  onZu: () => void
}

/** Tells somebody whom the member trusts where and when they meet the other. What was typed stays until they leave the chat. */
export function TreffenTeilen({ chat, name, offen, onZu }: Props) {
  const [wann, setWann] = useState('')
  const [wo, setWo] = useState('')
  const [an, setAn] = useState('')
  const [gesendet, setGesendet] = useState('')
  const { tu, laeuft, fehler, setFehler } = useTun()
  if (!offen) return null

  const treffen = { wann: wann.trim(), wo: wo.trim(), an: an.trim() }
  const fertig = treffen.wann.length >= 3 && treffen.wo.length >= 2 && treffen.an.length >= 5

  const senden = () =>
    tu(async () => {
      const weg = pfad`/me/chats/${chat}/treffen-teilen`
      const { an = treffen.an } = await api<{ an?: string }>(weg, 'POST', treffen)
      setGesendet(an)
    })

  function schliessen() {
    setGesendet('')
    setFehler('')
    onZu()
  }

  return (
    <Dialog fest titel={t('ui.treffen_titel', 'Treffen teilen')} onZu={schliessen}>
      <Schrift art="neben" farbe="nebel">
        {t(
          'ui.treffen_text',
          'Wann, wo und der Vorname von {name} gehen per Mail an eine Vertrauensperson. Kein Standort, keine Nummer, kein Foto.',
          { name },
        )}
      </Schrift>
      {gesendet ? (
        <Hinweis
          art="ok"
          text={t('ui.treffen_ok', 'Gesendet an {an}. Sag nach dem Treffen kurz Bescheid.', { an: gesendet })}
        />
      ) : (
        <>
          <Feld
            platz={t('ui.treffen_wann', 'Wann? z. B. Sa 18 Uhr')}
            max={80}
            wert={wann}
            onChange={setWann}
          />
          <Feld
            platz={t('ui.treffen_wo', 'Wo? z. B. Café am Bahnhof Luzern')}
            max={160}
            wert={wo}
            onChange={setWo}
          />
          <Feld
            email
            platz={t('ui.treffen_an', 'E-Mail der Vertrauensperson')}
            max={120}
            wert={an}
            onChange={setAn}
          />
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
          <Knopf
            titel={t('ui.treffen_senden', 'Senden')}
            disabled={!fertig}
            laedt={laeuft}
            onPress={senden}
          />
        </>
      )}
      <Knopf leise titel={t('g.schliessen', 'Schliessen')} onPress={schliessen} />
    </Dialog>
  )
}

interface FeldProps {
  platz: string
  max: number
  wert: string
  onChange: (wert: string) => void
  email?: boolean
}

const Feld = ({ platz, max, wert, onChange, email }: FeldProps) => (
  <Eingabe
    placeholder={platz}
    maxLength={max}
    value={wert}
    onChangeText={onChange}
    {...(email && { keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'off' })}
  />
)
