/*
 * Wraps `ButtonSectionItem` as a field that shows the chosen place or a placeholder. It turns
 * `location` into a visible and a spoken value, and passes the spoken one on differently in a
 * browser. While `updatingLocation` is true, a spinner takes the place of the icon, the icon's
 * press handler is withheld and the placeholder text changes.
 */
import { ActivityIndicator } from 'react-native';
import type { Location } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { isBrowser } from '@/platform/isBrowser';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { useThemeContext } from '@/ui/theme';
import { ButtonSectionItem, type ButtonSectionItemProps } from './ButtonSectionItem';
import { SectionTexts } from './SectionTexts';

type LocationInputSectionItemProps = ButtonSectionItemProps & {
  location?: Location;
  /** The phone's position is being looked up. */
  updatingLocation?: boolean;
};

const texts = SectionTexts.LocationInputSectionItem;

/** The field of a place. */
export function LocationInputSectionItem({
  location,
  updatingLocation = false,
  icon,
  onIconPress,
  accessibilityRole = 'button',
  accessibilityLabel,
  ...props
}: LocationInputSectionItemProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  // The phone's own position is shown by a fixed text, not by its label. Without a location the
  // value is undefined.
  const value = location?.resultType === 'geolocation' ? t(texts.myPosition) : location?.label;
  const placeholder = t(updatingLocation ? texts.updatingLocation : texts.placeholder);
  const spokenValue = value ? t(texts.a11yValue(value)) + screenReaderPause : '';
  // The caller's `props` follow the defaults and can replace them, `testID` included. In a
  // browser, the label "From" without a value is spoken as "From", a pause and the placeholder;
  // without `accessibilityLabel` no label is set.
  return (
    <ButtonSectionItem
      value={value}
      placeholder={placeholder}
      testID="searchFromButton"
      {...accessibilityProps({
        isGrouped: true,
        role: accessibilityRole,
        // A browser's buttons have no value beside their label, and without a label it reads the texts.
        ...(isBrowser
          ? {
              label:
                accessibilityLabel && accessibilityLabel + screenReaderPause + (spokenValue || placeholder),
            }
          : { label: accessibilityLabel, value: { text: spokenValue } }),
      })}
      {...props}
      icon={
        updatingLocation ? (
          <ActivityIndicator
            color={theme.color.foreground.dynamic.primary}
            {...accessibilityProps({ isHidden: true })}
          />
        ) : (
          icon
        )
      }
      onIconPress={updatingLocation ? undefined : onIconPress}
    />
  );
}
