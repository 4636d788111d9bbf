/** Where the phone keeps how far who has no account yet has come. */
export const GEMERKT = 'velun_wibo'
