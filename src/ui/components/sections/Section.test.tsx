import { render } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { Section } from './Section';
import type { SectionItemProps } from './useSectionItem';

const Row = ({ radius, type }: SectionItemProps) => <Text>{`${radius ?? 'square'} ${type}`}</Text>;

/** What stands in the section from top to bottom; a line is an empty text. */
const listContents = (section: React.ReactElement) =>
  [...render(section).container.firstElementChild!.children].map((element) => element.textContent);

test.each([
  ['one row', <Row key="a" />, ['top-bottom block']],
  [
    'rows that are left out',
    [null, <Row key="a" />, false, <Row key="b" />, <Row key="c" />, null],
    ['top block', '', 'square block', '', 'bottom block'],
  ],
  [
    'rows within lists and fragments',
    <>
      {[1, 2].map((id) => (
        <Row key={id} />
      ))}
      <>
        <Row />
      </>
    </>,
    ['top block', '', 'square block', '', 'bottom block'],
  ],
  [
    'rows with a shape of their own',
    [<Row key="a" type="slim" />, <Row key="b" radius="top-bottom" />, <Row key="c" />],
    ['top slim', '', 'top-bottom block', '', 'bottom block'],
  ],
  ['no rows', null, []],
])('%s: corners, and lines between', (_, rows, contents) => {
  expect(listContents(<Section>{rows}</Section>)).toEqual(contents);
});
