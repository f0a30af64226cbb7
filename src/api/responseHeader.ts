import { AxiosHeaders, type AxiosResponse } from 'axios';

/** Platforms write the names in different cases. */
export const responseHeader = ({ headers }: AxiosResponse, name: string): string =>
  String(AxiosHeaders.from(headers as AxiosHeaders).get(name) ?? '');
