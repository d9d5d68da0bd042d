import { isDeepStrictEqual } from 'node:util';
import type { Document } from './documentStore';
import type { Value } from './values';

interface Filter {
  fieldFilter?: { field: { fieldPath: string }; op: string; value: Value };
  compositeFilter?: { op: string; filters: Filter[] };
}

export interface Query {
  parent: string;
  structuredQuery: { from: { collectionId: string }[]; where?: Filter };
}

/** The documents of a collection whose fields have the wanted values. The client sorts them itself. */
export function selectDocuments(documents: Document[], { parent, structuredQuery }: Query) {
  const { from, where } = structuredQuery;
  const collection = `${parent}/${from[0]!.collectionId}`;
  return documents.filter(
    ({ name, fields }) =>
      name.slice(0, name.lastIndexOf('/')) === collection && (!where || matches(fields, where)),
  );
}

function matches(fields: Document['fields'], { fieldFilter, compositeFilter }: Filter): boolean {
  if (compositeFilter?.op === 'AND')
    return compositeFilter.filters.every((filter) => matches(fields, filter));
  if (!fieldFilter) throw new Error('The sandbox knows no such filter');
  const { field, op, value } = fieldFilter;
  const found = fields[field.fieldPath];
  if (op === 'EQUAL') return isDeepStrictEqual(found, value);
  if (op === 'GREATER_THAN') return toMoment(found) > toMoment(value);
  throw new Error(`The sandbox does not compare with ${op}`);
}

/** Not a number, which is greater than nothing, when the value is no point in time. */
const toMoment = (value?: Value) =>
  value && 'timestampValue' in value ? Date.parse(value.timestampValue) : NaN;
