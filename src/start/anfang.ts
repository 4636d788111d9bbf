import { anfangVorgeben } from '@/platform/anfang'
// It takes out of the address what was shared.
import '@/platform/teilen/anfang'

// By its import, ahead of the router's.
anfangVorgeben('/handy')
