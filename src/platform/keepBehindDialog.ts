import type { View } from 'react-native';

/** The phone's screen reader is kept out by accessibility properties alone. */
export const keepBehindDialog = (_view: View | null) => () => undefined as void;
