export const cb = {
  mehr: 'Mehr senden',
}
