import { useState } from 'react';
import { View } from 'react-native';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { BonusProduct } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { useTextForLanguage } from '@/core/translations/getTextForLanguage';
import { findOperatorBrandImageUrl } from '@/domain/mobility/rentals';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { ExpandableSectionItem } from '@/ui/components/sections/ExpandableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { BrandingImage } from '../operators/BrandingImage';
import { BonusPriceTag } from './BonusPriceTag';
import { BonusProgramTexts } from './BonusProgramTexts';

/** What points buy. One product at a time tells more. */
export function BonusProducts() {
  const styles = useStyles();
  const { t } = useTranslation();
  const { bonusProducts } = useFirestoreConfigurationContext();
  const [openId, setOpenId] = useState<string>();
  const offered = bonusProducts.filter(({ isActive }) => isActive);
  if (offered.length === 0) {
    return <MessageInfoBox type="error" message={t(BonusProgramTexts.bonusProfile.noBonusProducts)} />;
  }
  return (
    <View style={styles.products}>
      {offered.map((product) => (
        <BonusProductSection
          key={product.id}
          product={product}
          isOpen={product.id === openId}
          onPress={(isOpen) => setOpenId(isOpen ? product.id : undefined)}
        />
      ))}
    </View>
  );
}

interface BonusProductSectionProps {
  product: BonusProduct;
  isOpen: boolean;
  onPress: (isOpen: boolean) => void;
}

function BonusProductSection({ product, isOpen, onPress }: BonusProductSectionProps) {
  const styles = useStyles();
  const { typography } = useThemeContext().theme;
  const { mobilityOperators } = useFirestoreConfigurationContext();
  const { operatorId, price, productDescription } = product;
  return (
    <Section>
      <ExpandableSectionItem
        text={useTextForLanguage(productDescription.title) ?? ''}
        prefixNode={
          <BrandingImage
            logoUrl={findOperatorBrandImageUrl(operatorId, mobilityOperators)}
            logoSize={typography['heading--big'].fontSize}
            style={styles.logo}
          />
        }
        suffixNode={<BonusPriceTag amount={price.amount} style={styles.price} />}
        expanded={isOpen}
        onPress={onPress}
        expandContent={
          <ThemeText isMarkdown typography="body__secondary" color="secondary">
            {useTextForLanguage(productDescription.description)}
          </ThemeText>
        }
      />
    </Section>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  products: { gap: spacing.medium },
  logo: { marginRight: spacing.small, borderRadius: border.radius.small, overflow: 'hidden' },
  price: { marginHorizontal: spacing.small },
}));
