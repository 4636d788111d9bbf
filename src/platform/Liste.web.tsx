import { FlatList, type FlatListProps } from 'react-native'

/**
 * Only the rows near the window are built. They stand in the page in their order, as in a browser the Tab key
 * and screen readers go by the page, not by what is seen: a list that reuses its rows would mix them up.
 */
export const Liste = <T,>(props: FlatListProps<T>) => <FlatList windowSize={7} {...props} />
