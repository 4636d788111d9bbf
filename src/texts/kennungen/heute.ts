/** What a member can feel like for one day, each with its sign; the ids are those of the room categories. */
export const HEUTE = {
  dating: '💘',
  freunde: '💬',
  essen_trinken: '🍽️',
  sport: '🥾',
  kultur: '🎭',
  spiele: '🎲',
  reisen: '🚆',
} as const
