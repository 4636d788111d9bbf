import { StyleSheet, View } from 'react-native'
import { useLinkEinlader } from '@/promoter/einladerfrage/useLinkEinlader'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Absicht } from './typen'

interface Props {
  wert: Absicht | undefined
  setzen: (wert: Absicht) => void
  /** Leads to an account for chatting alone, where the back end offers one. */
  nurChat?: () => void
}

/** The first question of the short form. */
export function Absichtskarten({ wert, setzen, nurChat }: Props) {
  const einlader = useLinkEinlader(true)
  const rahmen = (an: boolean) => [
    stil.karte,
    { backgroundColor: F.pflaume, borderColor: an ? F.korall : F.linie },
  ]
  return (
    <View style={stil.karten}>
      <Schrift art="blatt" role="heading" aria-level={2}>
        {t('ae.frage', 'Was möchtest du?')}
      </Schrift>
      {einlader && einlader.name !== einlader.code ? (
        <Schrift art="neben" farbe="nebel">
          {t('reg.tippgeber_freund', 'Eingeladen von')}{' '}
          <Schrift art="neben" staerke={700}>
            {einlader.name}
          </Schrift>
        </Schrift>
      ) : null}
      {nurChat ? (
        <Tippflaeche role="button" onPress={nurChat} style={rahmen(false)}>
          <Inhalt
            zeichen="💬"
            titel={t('ae.chat', 'Nur chatten')}
            text={t('ae.chat_t', 'Mit Freunden schreiben und telefonieren. Handynummer und Code — fertig.')}
          />
        </Tippflaeche>
      ) : null}
      <View role="radiogroup" aria-label={t('ae.frage', 'Was möchtest du?')} style={stil.karten}>
        {karten().map(({ absicht, ...inhalt }) => (
          <Wahl
            key={absicht}
            rolle="radio"
            an={wert === absicht}
            onPress={() => setzen(absicht)}
            style={rahmen(wert === absicht)}
          >
            <Inhalt {...inhalt} />
          </Wahl>
        ))}
      </View>
      <Textknopf
        titel={t('ae.nur_promoter', 'Nur empfehlen, selbst niemanden suchen?')}
        onPress={() => setzen('promoter')}
      />
    </View>
  )
}

const Inhalt = ({ zeichen, titel, text }: { zeichen: string; titel: string; text: string }) => (
  <>
    <Schrift art="reiter" aria-hidden>
      {zeichen}
    </Schrift>
    <View style={stil.text}>
      <Schrift staerke={700}>{titel}</Schrift>
      <Schrift art="neben" farbe="nebel">
        {text}
      </Schrift>
    </View>
  </>
)

const karten = () =>
  [
    {
      absicht: 'kunde',
      zeichen: '❤️',
      titel: t('ae.kunde', 'Kunde'),
      text: t('ae.kunde_t', 'Leute treffen: Freundschaft, Reisen, Sport, Konzerte, Liebe.'),
    },
    {
      absicht: 'beides',
      zeichen: '🤝',
      titel: t('ae.beides', 'Kunde + Promoter'),
      text: t('ae.beides_t', 'Leute treffen und mitverdienen, wenn du VELUN weiterempfiehlst.'),
    },
  ] as const

const stil = StyleSheet.create({
  karten: { gap: ABSTAND.m },
  karte: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    minHeight: 72,
    padding: ABSTAND.m,
    borderRadius: R.mittel,
    borderWidth: 1.5,
  },
  text: { flex: 1 },
})
