/*
 * Shows the switches for one kind of vehicle: one for all operators and one for each operator of
 * that kind. The state of the switches and the rules between them come from useOperatorToggle,
 * which gets the operators, the filter to start from and the callback for changes. This component
 * only draws what that hook answers.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import type { FormFactor } from '@/domain/mobility/enums';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import type { OperatorFilter } from '@/domain/mobility/types';
import { useOperators } from '@/domain/mobility/useOperators';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { StyleSheet } from '@/ui/theme';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useOperatorToggle } from './useOperatorToggle';

interface Props {
  icon: Drawing;
  formFactor: FormFactor;
  /**
   * Missing when nothing has been stored for this kind of vehicle.
   */
  initialFilter?: OperatorFilter;
  onFilterChange: (filter: OperatorFilter) => void;
  style?: StyleProp<ViewStyle>;
}

/** One kind of vehicle: all of them, or those of some operators. */
export function FormFactorFilter({ icon, formFactor, initialFilter, onFilterChange, style }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const operators = useOperators().byFormFactor(formFactor);
  const { showAll, isChecked, onAllToggle, onOperatorToggle } = useOperatorToggle(
    operators,
    initialFilter,
    onFilterChange,
  );
  // With a single operator the switch for all is left out, as it would mean the same as the
  // operator's own. With none it stays, and is then the only switch. The operator's id serves as
  // key and as the value to toggle, while its name is only for display and the test id.
  return (
    <View style={[styles.kind, style]}>
      <ContentHeading text={t(MobilityTexts.formFactor(formFactor))} />
      <Section>
        {operators.length !== 1 ? (
          <ToggleSectionItem
            text={t(MobilityTexts.filter.selectAll)}
            value={showAll()}
            onValueChange={onAllToggle}
            testID={`${formFactor.toLowerCase()}ToggleAll`}
          />
        ) : null}
        {operators.map(({ id, name }) => (
          <ToggleSectionItem
            key={id}
            text={name}
            leftImage={<ThemeIcon svg={icon} />}
            value={isChecked(id)}
            onValueChange={onOperatorToggle(id)}
            testID={`${name.toLowerCase().replace(' ', '')}Toggle`}
          />
        ))}
      </Section>
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({ kind: { gap: spacing.small } }));
