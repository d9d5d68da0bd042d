import { useTranslation } from '@/core/translations/commons';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import type { Harbor } from '@/domain/transit/harbors/types';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { Section } from '@/ui/components/sections/Section';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import type { PurchaseSelection } from '../types';
import { ChoiceSectionItem } from './ChoiceSectionItem';
import { FromToLabel } from './FromToLabel';
import type { FromToSelectionProps } from './FromToSelection';

const texts = PurchaseOverviewTexts.stopPlaces.harborSelection;

type HarborSelectionProps = FromToSelectionProps & {
  stopPlaces: NonNullable<PurchaseSelection['stopPlaces']>;
};

/** The destination depends on where the boat leaves, so that is chosen first. */
export function HarborSelection({
  selection,
  stopPlaces: { from, to },
  onSelect,
  focusElement,
}: HarborSelectionProps) {
  const { t } = useTranslation();
  const builder = usePurchaseSelectionBuilder();
  const startAnew = () =>
    onSelect(builder.fromSelection(selection).fromStopPlace(undefined).toStopPlace(undefined).build());
  return (
    <>
      <ContentHeading text={t(texts.select)} />
      <Section>
        <HarborItem side="from" harbor={from} onPress={startAnew} isFocused={focusElement === 'fromHarbor'} />
        <HarborItem
          side="to"
          harbor={to}
          onPress={() => onSelect(selection)}
          disabled={!from}
          isFocused={focusElement === 'toHarbor'}
        />
      </Section>
    </>
  );
}

interface HarborItemProps extends SectionItemProps {
  side: 'from' | 'to';
  harbor?: Harbor;
  onPress: () => void;
  disabled?: boolean;
  isFocused: boolean;
}

function HarborItem({ side, harbor, disabled = false, isFocused, ...props }: HarborItemProps) {
  const { t } = useTranslation();
  const focusRef = useFocusOnLoad(isFocused);
  return (
    <ChoiceSectionItem
      {...props}
      disabled={disabled}
      label={t(texts[side].a11yLabel(harbor?.name))}
      hint={t(texts[side].a11yHint)}
      ref={focusRef}
      testID="selectHarborsButton"
    >
      <FromToLabel
        text={t(PurchaseOverviewTexts.fromToLabel[side])}
        color={disabled ? 'disabled' : 'secondary'}
      >
        {harbor ? (
          <ThemeText typography="body__primary--bold">{harbor.name}</ThemeText>
        ) : (
          <ThemeText color={disabled ? 'disabled' : 'primary'}>{t(texts.noneSelected.text)}</ThemeText>
        )}
      </FromToLabel>
    </ChoiceSectionItem>
  );
}
