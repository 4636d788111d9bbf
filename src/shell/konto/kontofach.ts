import { sha256 } from '@noble/hashes/sha2'
import { bytesToHex } from '@noble/hashes/utils'

/**
 * Under it lies what this device keeps for the account that has signed in with this token, and is gone with the
 * sign-in. The token can't be told from it.
 */
export const kontofach = (token: string): string => `${bytesToHex(sha256(token)).slice(0, 32)}/`
