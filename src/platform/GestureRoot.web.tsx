import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

export const GestureRoot = ({ children }: PropsWithChildren) => <View style={{ flex: 1 }}>{children}</View>;
