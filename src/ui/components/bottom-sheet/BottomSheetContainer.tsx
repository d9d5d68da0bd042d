import type { PropsWithChildren } from 'react';
import { View, useWindowDimensions } from 'react-native';
import { BottomSheetHeader, type BottomSheetHeaderProps } from './BottomSheetHeader';

type BottomSheetContainerProps = PropsWithChildren<
  BottomSheetHeaderProps & {
    /** The share of the window's height that the sheet may take. */
    maxHeightValue?: number;
    /** Takes that share also when the content needs less. */
    fullHeight?: boolean;
    testID?: string;
  }
>;

/** The usual layout of a sheet: title and close button above the content. */
export function BottomSheetContainer({
  maxHeightValue = 0.8,
  fullHeight = false,
  testID,
  children,
  ...headerProps
}: BottomSheetContainerProps) {
  const { height, fontScale } = useWindowDimensions();
  // Large letters need more room: the buttons alone would else fill the sheet, and stand out of it.
  const share = Math.max(maxHeightValue, Math.min(maxHeightValue * fontScale, 0.9));
  const maxHeight = height * share;
  return (
    <View style={fullHeight ? { height: maxHeight } : { maxHeight }} testID={testID}>
      <BottomSheetHeader {...headerProps} />
      {children}
    </View>
  );
}
