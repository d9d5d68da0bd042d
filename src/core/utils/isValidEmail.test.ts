import { expect, test } from 'vitest';
import { isValidEmail } from './isValidEmail';

test.each([
  ['Åse.Berg@post.no', true],
  [' kari@post.no ', true],
  ['kari@', false],
  ['kari@-post.no', false],
  ['@post.no', false],
  ['kari.post.no', false],
])('"%s": %s', (email, isValid) => expect(isValidEmail(email)).toBe(isValid));
