/*
 * Lays out text and phone inputs in one section, with long and short placeholders, inline and
 * separate labels, and error texts. It holds no state and passes in no values, so nothing typed is
 * kept here.
 */
import type { TextInputProps } from 'react-native';
import { PhoneInputSectionItem } from '@/ui/components/sections/PhoneInputSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { LONG_PLACEHOLDER } from './RowSections';

/**
 * The annotation keeps the two strings from widening to string, which the input's props would
 * reject once this is spread into them.
 */
const codeInput: TextInputProps = { keyboardType: 'phone-pad', textContentType: 'oneTimeCode' };

/**
 * The placeholder doubles as the key, so the two must differ. The phone prefix stays at 47,
 * because the callback drops whatever is chosen.
 */
export const InputSection = () => (
  <Section>
    {[LONG_PLACEHOLDER, 'Short placeholder'].map((placeholder) => (
      <TextInputSectionItem
        key={placeholder}
        label="Input"
        inlineLabel={false}
        placeholder={placeholder}
        showClear
        {...codeInput}
      />
    ))}
    <PhoneInputSectionItem
      label="Phone input"
      prefix="47"
      onChangePrefix={() => undefined}
      showClear
      errorText="Error"
    />
    <TextInputSectionItem
      label="Inline Label"
      placeholder="Placheolder"
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
    />
    <TextInputSectionItem
      label="Label"
      inlineLabel={false}
      placeholder="Placeholder"
      textContentType="oneTimeCode"
      showClear
      errorText="Something went wrong"
    />
  </Section>
);
