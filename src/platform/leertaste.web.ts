// The browser presses buttons with the space bar by itself, but no check boxes, radios and tabs of ours.
export const leertaste = (onPress?: () => void): object => ({
  onKeyDown(ereignis: KeyboardEvent) {
    // The key may be meant for a button within.
    if (ereignis.key !== ' ' || ereignis.target !== ereignis.currentTarget) return
    ereignis.preventDefault()
    if (!ereignis.repeat) onPress?.()
  },
})
