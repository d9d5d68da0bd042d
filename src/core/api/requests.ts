import type { AxiosRequestConfig } from 'axios';
import { client } from './client';

// What the operator answers. Fields without a value are missing in it, never null.

/** Fails when there is no answer in it: a screen can show a failure, but nothing can't be drawn. */
export function demandAnswer<Answer>(answer: Answer | null): Answer {
  if (answer === null) throw new Error('The operator answered nothing');
  return answer;
}

export const get = async <Answer = unknown>(url: string, options?: AxiosRequestConfig) =>
  demandAnswer(await getIfAny<Answer>(url, options));

/** Fails unless the answer is a list. */
export async function getList<Item = unknown>(url: string, options?: AxiosRequestConfig) {
  const answer = await get<Item[]>(url, options);
  if (!Array.isArray(answer)) throw new Error('The operator answered no list');
  return answer;
}

/** For questions that null is an answer to. */
export const getIfAny = async <Answer = unknown>(url: string, options?: AxiosRequestConfig) =>
  (await client.get<Answer | null>(url, options)).data;

export const post = async <Answer = unknown>(url: string, body?: unknown, options?: AxiosRequestConfig) =>
  (await client.post<Answer>(url, body, options)).data;

export const put = async <Answer = unknown>(url: string, body?: unknown, options?: AxiosRequestConfig) =>
  (await client.put<Answer>(url, body, options)).data;
