import { heldClient } from './heldClient';

const APPLICATIONS = 'api/tenant/applications';

export interface BLApplication {
  id: string;
  name: string;
  tenantId: string;
  identifierValue: string;
}

export const BLTenantClient = heldClient({
  timeout: 'cart',
  operations: (client) => ({
    getApplicationById: (id: string) =>
      client.get<BLApplication>(`${APPLICATIONS}/${encodeURIComponent(id)}`),
    getApplicationByToken: (token: string) =>
      client.post<BLApplication>(`${APPLICATIONS}/by-token`, { token }),
    getApplicationByUrl: (url: string) => client.get<BLApplication>(`${APPLICATIONS}/by-url`, { url }),
  }),
});
