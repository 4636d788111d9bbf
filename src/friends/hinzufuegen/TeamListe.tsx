/*
 * Shows the team as a row of pictures, and a press opens the chat with that person. The list comes
 * through useDaten; somebody without a chat_id first gets a chat by teamchat, and its id goes on
 * to chatOeffnen. Both steps run inside tu, whose error is shown under the row.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { chatOeffnen } from '@/chats/chatOeffnen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Rund } from '@/shell/kit/bild/Rund'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Team, Teammitglied } from '../typen'

/** The service's own people, to whom one may write at any time. */
export function TeamListe() {
  // Data that isn't there yet and an answer without team both end as an empty list, and then
  // nothing is drawn, not even the heading. The early return has to stay below the hooks, which
  // React needs in the same order at each render.
  const { team = [] } = useDaten<Team>('/me/gratis-chat/team').daten ?? {}
  const { tu, fehler } = useTun()
  const gehen = useGehen()
  if (!team.length) return null

  // The server is asked for a chat only when chat_id is null or undefined. If that request fails,
  // chatOeffnen isn't reached.
  const schreiben = ({ user_id, chat_id }: Teammitglied) =>
    tu(async () => chatOeffnen(gehen, { user_id, chat_id: chat_id ?? (await teamchat(user_id)) }))

  return (
    <View style={stil.team}>
      <View style={stil.rand}>
        <Schrift role="heading" aria-level={2} staerke={700}>
          {t('kh.team', 'VELUN Team')}
        </Schrift>
        <Schrift art="neben" farbe="nebel">
          {t('kh.team_unter', 'Schreib direkt — ohne Anfrage.')}
        </Schrift>
      </View>
      <Rollreihe contentContainerStyle={stil.leute}>
        {team.map((wer) => (
          <Pressable
            key={wer.user_id}
            role="button"
            aria-label={[t('kh.team_schreiben', '{name} schreiben', { name: wer.name }), rolle(wer)]
              .filter(Boolean)
              .join(', ')}
            onPress={() => schreiben(wer)}
            style={({ pressed }) => [stil.person, pressed && stil.gedrueckt]}
          >
            <Rund name={wer.name} uid={wer.user_id} foto={wer.foto} />
            <Schrift art="neben" staerke={600} numberOfLines={1}>
              {wer.name}
            </Schrift>
            <Schrift aria-hidden art="klein" farbe="nebel" numberOfLines={1}>
              {rolle(wer)}
            </Schrift>
          </Pressable>
        ))}
      </Rollreihe>
      {fehler ? (
        <View style={stil.rand}>
          <Hinweis art="fehler" text={fehler} />
        </View>
      ) : null}
    </View>
  )
}

/**
 * The role is part of the text's key and also the wording to fall back on. Without a role the
 * result is '', which the label's filter drops, so that no comma is left at its end.
 */
const rolle = (wer: Teammitglied): string => (wer.rolle ? t(`arolle.${wer.rolle}`, wer.rolle) : '')

/**
 * The answer calls the id match_id; the caller passes it on as chat_id.
 */
async function teamchat(user: string): Promise<string> {
  const { match_id } = await api<{ match_id: string }>(pfad`/me/gratis-chat/team/${user}/chat`, 'POST')
  return match_id
}

const stil = StyleSheet.create({
  team: { gap: ABSTAND.m },
  rand: { paddingHorizontal: RAND },
  // The pictures, not the wider words below them, begin on the page's line.
  leute: { gap: ABSTAND.l, paddingHorizontal: RAND - 10 },
  person: { width: 76, alignItems: 'center', gap: 2 },
  gedrueckt: { opacity: 0.7 },
})
