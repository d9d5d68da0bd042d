import type { AxiosRequestConfig } from 'axios';
import { client } from './client';

// What the operator answers, to be read with a schema. Fields without a value are missing in it, never null. An answer
// without content is null as a whole.

export const get = async (url: string, options?: AxiosRequestConfig) =>
  (await client.get<unknown>(url, options)).data;

export const post = async (url: string, body?: unknown, options?: AxiosRequestConfig) =>
  (await client.post<unknown>(url, body, options)).data;

export const put = async (url: string, body?: unknown, options?: AxiosRequestConfig) =>
  (await client.put<unknown>(url, body, options)).data;
