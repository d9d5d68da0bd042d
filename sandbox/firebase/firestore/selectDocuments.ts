import { isDeepStrictEqual } from 'node:util';
import type { Document } from './documentStore';

interface Filter {
  fieldFilter?: { field: { fieldPath: string }; op: string; value: object };
  compositeFilter?: { op: string; filters: Filter[] };
}

export interface Query {
  parent: string;
  structuredQuery: { from: { collectionId: string }[]; where?: Filter };
}

/** The documents of a collection whose fields have the wanted values: the app asks nothing else. */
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
  if (fieldFilter?.op !== 'EQUAL') throw new Error('The sandbox compares fields only with "=="');
  return isDeepStrictEqual(fields[fieldFilter.field.fieldPath], fieldFilter.value);
}
