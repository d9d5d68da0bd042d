/** Pulling a list down loads it anew. For the `refreshControl` of a list or scroll view. */
export { RefreshControl } from 'react-native';
