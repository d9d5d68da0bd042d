import { type PropsWithChildren, type ReactElement, type ReactNode, type Ref, useState } from 'react';
import { type RefreshControlProps, ScrollView, View } from 'react-native';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { type ContrastColor, StyleSheet, useThemeContext } from '@/ui/theme';
import { FullScreenFooter } from './FullScreenFooter';
import { FullScreenHeader } from './FullScreenHeader';
import { type ListScrollProps, ParallaxScroll } from './ParallaxScroll';
import type { ScreenHeaderProps } from './ScreenHeader';

type FullScreenViewProps = PropsWithChildren<{
  headerProps: ScreenHeaderProps;
  /** A large block under the header that scrolls away. The screen reader begins where it puts the reference. */
  parallaxContent?: (focusRef: Ref<View>) => ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** The surface of the content, on a page without a parallax block. */
  contentColor?: ContrastColor;
  /** Stays at the bottom while the page scrolls. */
  footer?: ReactNode;
  /**
   * For a page that is one long list: stands in for the children, and does the scrolling, so that only the
   * rows in sight are drawn.
   */
  renderList?: (scrollProps: ListScrollProps) => ReactElement;
}>;

export function FullScreenView({
  headerProps,
  parallaxContent,
  refreshControl,
  contentColor,
  footer,
  renderList,
  children,
}: FullScreenViewProps) {
  const { theme } = useThemeContext();
  const [titleOpacity, setTitleOpacity] = useState(parallaxContent ? 0 : 1);
  const { background } = headerProps.color ?? theme.color.background.accent[0];

  return (
    <View style={styles.page}>
      <FullScreenHeader
        {...headerProps}
        textOpacity={titleOpacity}
        setFocusOnLoad={parallaxContent ? false : headerProps.setFocusOnLoad}
      />
      <View style={styles.body}>
        {parallaxContent ? (
          <ParallaxScroll
            header={<ParallaxBlock background={background} render={parallaxContent} />}
            headerColor={background}
            refreshControl={refreshControl}
            handleScroll={(offset) => setTitleOpacity(getTitleOpacity(offset))}
            renderList={renderList}
          >
            {children}
          </ParallaxScroll>
        ) : (
          (renderList?.({ refreshControl }) ?? (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              refreshControl={refreshControl}
              style={{ backgroundColor: contentColor?.background }}
              contentContainerStyle={styles.content}
            >
              {children}
            </ScrollView>
          ))
        )}
      </View>
      {footer ? (
        <FullScreenFooter footerColor={background}>
          <View style={{ paddingTop: theme.spacing.medium }}>{footer}</View>
        </FullScreenFooter>
      ) : null}
    </View>
  );
}

/** The header's own title comes in as the large one goes. */
export const getTitleOpacity = (offset: number) => (offset < 50 ? 0 : Math.min(((offset - 50) * 2) / 100, 1));

function ParallaxBlock({
  background,
  render,
}: {
  background: string;
  render: (focusRef: Ref<View>) => ReactNode;
}) {
  const { spacing } = useThemeContext().theme;
  const focusRef = useFocusOnLoad();
  return (
    <View style={{ backgroundColor: background }}>
      <View style={{ marginBottom: spacing.medium }}>{render(focusRef)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flex: 1 },
  content: { flexGrow: 1 },
});
