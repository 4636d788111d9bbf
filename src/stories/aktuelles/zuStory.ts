import type { Href } from 'expo-router'
import type { Statusperson } from '../typen'

/** To somebody's stories, from which one thumb leads on through all of these people. */
export const zuStory = (
  { user_id, name }: Statusperson,
  alle: readonly Statusperson[],
): Extract<Href, object> => ({
  pathname: '/story/[user]',
  params: {
    user: user_id,
    name,
    reihe: JSON.stringify(alle.map(({ user_id, name, stumm = false }) => ({ user_id, name, stumm }))),
  },
})
