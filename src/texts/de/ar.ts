export const ar = {
  archiviert: 'Archiviert',
  markiert: 'Als ungelesen markiert',
}
