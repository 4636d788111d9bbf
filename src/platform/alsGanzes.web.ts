/** Has the screen reader read all that a box holds as the Tab key reaches it; alone it would stay silent. */
export const alsGanzes = (kennung: string): object => ({
  id: kennung,
  role: 'article',
  'aria-labelledby': kennung,
})
