// The browser presses buttons with the space bar by itself, but no check boxes, radios and tabs of ours.
export const leertaste = (onPress?: () => void): object => ({
  onKeyDown(ereignis: KeyboardEvent) {
    if (ereignis.key !== ' ') return
    ereignis.preventDefault()
    if (!ereignis.repeat) onPress?.()
  },
})
