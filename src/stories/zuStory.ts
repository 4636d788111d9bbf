import type { Href } from 'expo-router'
import type { RingEintrag } from './typen'

/** To somebody's stories, from which one thumb leads on through all of these people. */
export const zuStory = (
  { user_id, name }: Pick<RingEintrag, 'user_id' | 'name'>,
  alle: readonly RingEintrag[],
): Extract<Href, object> => ({
  pathname: '/story/[user]',
  params: {
    user: user_id,
    name,
    reihe: JSON.stringify(alle.map(({ user_id, name, stumm = false }) => ({ user_id, name, stumm }))),
  },
})
