/** Where promoters write to end their contract. */
export const { KUENDIGUNG_AN = 'promoter@velun.example' } = process.env
