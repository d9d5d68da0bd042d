import type { AxiosRequestConfig } from 'axios';
import { client } from './client';

// What the operator answers. Fields without a value are missing in it, never null.

export const get = async <Answer>(url: string, options?: AxiosRequestConfig) =>
  (await client.get<Answer>(url, options)).data;

export const post = async <Answer>(url: string, body?: unknown, options?: AxiosRequestConfig) =>
  (await client.post<Answer>(url, body, options)).data;

export const put = async <Answer>(url: string, body?: unknown, options?: AxiosRequestConfig) =>
  (await client.put<Answer>(url, body, options)).data;
