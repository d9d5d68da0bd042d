import type { FirebaseApp } from 'firebase/app';
import type { DocumentSnapshot, QuerySnapshot, WhereFilterOp } from 'firebase/firestore';
// Node would take the build that speaks gRPC, which the sandbox does not.
// @ts-expect-error This file has no types.
import * as firestoreForBrowsers from '../node_modules/@firebase/firestore/dist/index.esm.js';
import type { Modules } from './phone';

const sdk: typeof import('firebase/firestore') = firestoreForBrowsers;

type Filter = { fieldPath: string[] | { _segments: string[] }; operator: string; value: TypedValue };

const OPERATORS: Record<string, WhereFilterOp> = {
  EQUAL: '==',
  NOT_EQUAL: '!=',
  LESS_THAN: '<',
  LESS_THAN_OR_EQUAL: '<=',
  GREATER_THAN: '>',
  GREATER_THAN_OR_EQUAL: '>=',
  IN: 'in',
  ARRAY_CONTAINS: 'array-contains',
};

/** The documents, from the sandbox. */
export function createFirestoreModules(
  app: FirebaseApp,
  sandboxUrl: string,
  emit: (event: string, content: object) => void,
): Modules {
  const settings: object = { useFetchStreams: true, ignoreUndefinedProperties: true };
  const firestore = sdk.initializeFirestore(app, settings);
  sdk.connectFirestoreEmulator(firestore, '127.0.0.1', Number(new URL(sandboxUrl).port));

  const toQuery = (path: string, filters: Filter[]) =>
    sdk.query(
      sdk.collection(firestore, path),
      ...filters.map(({ fieldPath, operator, value }) => {
        const names = Array.isArray(fieldPath) ? fieldPath : fieldPath._segments;
        return sdk.where(names.join('.'), OPERATORS[operator]!, fromTyped(value));
      }),
    );

  const listeners = new Map<number, () => void>();
  const endListener = (_app: string, _database: string, id: number) => {
    listeners.get(id)?.();
    listeners.delete(id);
  };
  const tell = (kind: 'collection' | 'document', listenerId: number) => {
    const send = (body: object) =>
      emit(`firestore_${kind}_sync_event`, { databaseId: '(default)', listenerId, body });
    return {
      next: (snapshot: object) => send({ snapshot }),
      error: ({ code, message }: { code: string; message: string }) => send({ error: { code, message } }),
    };
  };

  return {
    NativeRNFBTurboFirestore: {
      settings: async () => null,
      disableNetwork: () => sdk.disableNetwork(firestore),
      enableNetwork: () => sdk.enableNetwork(firestore),
    },
    NativeRNFBTurboFirestoreTransaction: {},
    NativeRNFBTurboFirestoreCollection: {
      collectionOnSnapshot(
        _app: string,
        _database: string,
        path: string,
        _type: string,
        filters: Filter[],
        _orders: unknown,
        _options: unknown,
        id: number,
      ) {
        const { next, error } = tell('collection', id);
        const end = sdk.onSnapshot(toQuery(path, filters), (snapshot) => next(toDocuments(snapshot)), error);
        listeners.set(id, end);
      },
      collectionOffSnapshot: endListener,
      collectionGet: async (
        _app: string,
        _database: string,
        path: string,
        _type: string,
        filters: Filter[],
      ) => toDocuments(await sdk.getDocsFromServer(toQuery(path, filters))),
    },
    NativeRNFBTurboFirestoreDocument: {
      documentOnSnapshot(_app: string, _database: string, path: string, id: number) {
        const { next, error } = tell('document', id);
        const end = sdk.onSnapshot(sdk.doc(firestore, path), (snapshot) => next(toDocument(snapshot)), error);
        listeners.set(id, end);
      },
      documentOffSnapshot: endListener,
      documentSet: (_app: string, _database: string, path: string, data: Record<string, TypedValue>) =>
        sdk.setDoc(sdk.doc(firestore, path), fromTypedFields(data)),
    },
  };
}

const toDocuments = ({ docs, metadata }: QuerySnapshot) => ({
  source: 'snapshot',
  excludesMetadataChanges: true,
  changes: [],
  documents: docs.map(toDocument),
  metadata: [metadata.fromCache, metadata.hasPendingWrites],
});

const toDocument = (document: DocumentSnapshot) => ({
  path: document.ref.path,
  exists: document.exists(),
  data: document.exists() ? toTypedFields(document.data()) : undefined,
  metadata: [document.metadata.fromCache, document.metadata.hasPendingWrites],
});

/** Values travel between the two halves with the number of their type. */
type TypedValue = [type: number, value?: any];

const toTypedFields = (fields: object) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, toTyped(value)]));

function toTyped(value: any): TypedValue {
  if (value === null || value === undefined) return [3];
  if (typeof value === 'boolean') return [value ? 5 : 6];
  if (typeof value === 'number') return [Number.isInteger(value) ? 17 : 7, value];
  if (typeof value === 'string') return value === '' ? [9] : [8, value];
  if (Array.isArray(value)) return [10, value.map(toTyped)];
  if (typeof value.toDate === 'function') return [13, [value.seconds, value.nanoseconds]];
  return [16, toTypedFields(value)];
}

const fromTypedFields = (fields: Record<string, TypedValue>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, fromTyped(value)]));

function fromTyped([type, value]: TypedValue): unknown {
  if (type === 3) return null;
  if (type === 5 || type === 6) return type === 5;
  if (type === 9) return '';
  if (type === 10) return value.map(fromTyped);
  if (type === 13) return new Date(value[0] * 1000);
  return type === 16 ? fromTypedFields(value) : value;
}
