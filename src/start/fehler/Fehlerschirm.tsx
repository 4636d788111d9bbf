import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  fehler: Error
  /** Whether the team has heard of it. */
  gemeldet?: boolean
  neuLaden: () => Promise<void>
  abmelden: () => Promise<void>
}

/** Made of plain parts only: one of our own may be what broke. */
export function Fehlerschirm({ fehler, gemeldet, neuLaden, abmelden }: Props) {
  const [laeuft, setLaeuft] = useState<'neu' | 'ab'>()

  const knopf = (welcher: 'neu' | 'ab', titel: string, tun: () => Promise<void>) => (
    <Pressable
      role="button"
      aria-label={titel}
      aria-busy={laeuft === welcher}
      disabled={laeuft !== undefined}
      onPress={() => {
        setLaeuft(welcher)
        tun().finally(() => setLaeuft(undefined))
      }}
      style={[
        stil.knopf,
        welcher === 'neu' ? { backgroundColor: F.korall, borderColor: F.korall } : { borderColor: F.linie },
        laeuft && laeuft !== welcher && stil.blass,
      ]}
    >
      <Text style={[stil.wort, { color: welcher === 'neu' ? '#fff' : F.milch }]}>
        {laeuft === welcher ? '…' : titel}
      </Text>
    </Pressable>
  )

  return (
    <ScrollView
      testID="fehlerschirm"
      style={{ backgroundColor: F.nacht }}
      contentContainerStyle={stil.spalte}
      role="main"
    >
      <Text role="heading" style={[stil.titel, { color: F.milch }]}>
        {t('appfehler.titel', 'Etwas ist schiefgelaufen')}
      </Text>
      <Text style={[stil.text, { color: F.nebel }]}>
        {gemeldet === false
          ? t(
              'appfehler.text_bemerkt',
              'VELUN hat einen Fehler bemerkt. Lade die App neu. Hilft das nicht, melde dich ab und wieder an.',
            )
          : t(
              'appfehler.text',
              'VELUN hat einen Fehler bemerkt und ihn dem Team gemeldet. Lade die App neu. Hilft das nicht, melde dich ab und wieder an.',
            )}
      </Text>
      {knopf('neu', t('appfehler.neu_laden', 'Neu laden'), neuLaden)}
      {knopf('ab', t('appfehler.abmelden', 'Abmelden'), abmelden)}
      <Text selectable style={[stil.klein, { color: F.nebel }]}>
        {(fehler.message || String(fehler)).slice(0, 300)}
      </Text>
    </ScrollView>
  )
}

const stil = StyleSheet.create({
  spalte: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 460,
    padding: 24,
  },
  titel: { fontSize: 24, fontWeight: 800, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
  klein: { fontSize: 12, lineHeight: 17, textAlign: 'center' },
  knopf: { minHeight: 48, justifyContent: 'center', borderRadius: 999, borderWidth: 1 },
  wort: { fontSize: 16, fontWeight: 700, textAlign: 'center' },
  blass: { opacity: 0.5 },
})
