import { StyleSheet } from 'react-native'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { Kurztext } from './Kurztext'
import { useBrief } from './useBrief'

interface Props {
  /** What is answered. */
  was: string
  /** Whose it is, and which. */
  an: string
  senden: (nachricht: string) => Promise<void>
  onZu: () => void
}

/** A like for one photo or sentence, with a comment. */
export function KommentarDialog({ was, an, senden, onZu }: Props) {
  const { text, schreiben, abschicken, laeuft, fehler } = useBrief({ an, senden, onZu })

  return (
    <Dialog titel={`💬 ${t('hg.titel', 'Mit Herz reagieren')}`} onZu={onZu}>
      <Schrift art="neben" farbe="nebel" numberOfLines={3}>
        {t('hg.auf', 'Zu: {was}', { was })}
      </Schrift>
      <Kurztext
        sofort
        text={text}
        onText={schreiben}
        platzhalter={t('hg.platz', 'Schreib etwas Nettes dazu …')}
      />
      <Schrift art="klein" farbe="nebel">
        {t(
          'hg.hinweis',
          'Dein Kommentar steht bei der Person unter «Wer dich mag». Wenn ihr euch beide mögt, ist er die erste Nachricht im Chat.',
        )}
      </Schrift>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Knopf
        titel={`♥ ${t('hg.senden', 'Herz und Kommentar senden')}`}
        disabled={!text.trim()}
        laedt={laeuft}
        onPress={abschicken}
        style={stil.knopf}
      />
      <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={onZu} />
    </Dialog>
  )
}

const stil = StyleSheet.create({ knopf: { marginTop: 4 } })
