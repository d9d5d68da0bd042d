/*
 * Gives the gallery its group of input fields: an object with a title and a samples function that
 * returns elements keyed by name. Fields whose value has to change while one tries them sit in a
 * Chooser, which hands its child function the present value and a setter. The others get fixed
 * props, and their press handlers do nothing. The place and the handler stand outside the
 * function, so repeated calls share them.
 */
import type { Location } from '@/core/location/types';
import { LocationInputSectionItem } from '@/ui/components/sections/LocationInputSectionItem';
import { PhoneInputSectionItem } from '@/ui/components/sections/PhoneInputSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { Location as LocationIcon } from '@/ui/theme/icons/places';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { Chooser } from './Chooser';
import type { SampleGroup } from './SampleGroup';

const noop = () => undefined;

/**
 * Fills the first location row; the other two get no location, so the group also has the row while
 * empty and while updating.
 */
const place: Location = {
  id: '1',
  name: 'Storhamn rutebilstasjon',
  label: 'Storhamn rutebilstasjon, Storhamn',
  layer: 'venue',
  coordinates: { latitude: 62.4, longitude: 6.22 },
  resultType: 'search',
};

export const inputSamples: SampleGroup = {
  title: 'Inputs',
  // The name starts as "Kari", so showClear begins as true; once the text is empty, !!name makes
  // it false. Both phone fields take their prefix from one Chooser, so a change from 47 in either
  // field goes to both.
  samples: () => ({
    TextInputSectionItem: (
      <Chooser start="Kari">
        {(name, setName) => (
          <Section>
            <TextInputSectionItem
              label="Name"
              value={name}
              onChangeText={setName}
              showClear={!!name}
              placeholder="First name"
            />
            <TextInputSectionItem label="Surname" placeholder="Surname" />
            <TextInputSectionItem
              label="E-mail for receipts"
              inlineLabel={false}
              placeholder="name@post.example"
            />
          </Section>
        )}
      </Chooser>
    ),
    'With an error': (
      <Section>
        <TextInputSectionItem label="E-mail" defaultValue="kari@" errorText="This is no e-mail address." />
      </Section>
    ),
    PhoneInputSectionItem: (
      <Chooser start="47">
        {(prefix, setPrefix) => (
          <Section>
            <PhoneInputSectionItem
              label="Phone number"
              prefix={prefix}
              onChangePrefix={setPrefix}
              placeholder="8 digits"
            />
            <PhoneInputSectionItem
              label="Phone number with an error"
              prefix={prefix}
              onChangePrefix={setPrefix}
              defaultValue="1234"
              showClear
              errorText="The number is too short."
            />
          </Section>
        )}
      </Chooser>
    ),
    LocationInputSectionItem: (
      <Section>
        <LocationInputSectionItem
          label="From"
          location={place}
          onPress={noop}
          icon={<ThemeIcon svg={LocationIcon} />}
          onIconPress={noop}
          iconAccessibility={{ accessibilityRole: 'button', accessibilityLabel: 'Use my position' }}
        />
        <LocationInputSectionItem label="To" onPress={noop} />
        <LocationInputSectionItem label="From" updatingLocation onPress={noop} />
      </Section>
    ),
  }),
};
