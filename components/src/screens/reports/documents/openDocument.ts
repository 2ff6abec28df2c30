import { openUrl } from '@components/kit/links';
import {
  GetContractUrl,
  toPublicationServiceLink,
  toReportLink,
} from '@components/screens/portfolio/reportLinks';
import type { PublicationServiceDocument } from '@core/backend/reports/archive';
import { getIdentity } from '@core/storage/secureItems';

/** The token is read at the press: a screen may have been open for longer than one holds. */
async function openWithToken(toLink: (token: string) => string) {
  const { accessToken = '' } = await getIdentity();
  await openUrl(toLink(accessToken));
}

export const openArchiveFile = (path: string) => openWithToken((token) => toReportLink(path, token));

export const openStatement = (statement: PublicationServiceDocument) =>
  openWithToken((token) => toPublicationServiceLink(statement, token));

export const openContract = (contractId: number | string, customerId: number) =>
  openWithToken((token) => GetContractUrl(contractId, customerId, token));
