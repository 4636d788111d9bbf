import { Zeichen, type ZeichenProps } from '@/platform/zeichen/Zeichen'

export type IconName = ZeichenProps['name']

/** A picture only: the text or label beside it speaks to the screen reader. */
export const Icon = (props: ZeichenProps) => <Zeichen {...props} />
