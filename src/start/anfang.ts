import { anfangVorgeben } from '@/platform/anfang'

// By its import, ahead of the router's.
anfangVorgeben('/handy')
