import { openUrl } from '@components/kit/links';
import {
  GetContractUrl,
  toPublicationServiceLink,
  toReportLink,
} from '@components/screens/portfolio/reportLinks';
import { refreshAccessToken } from '@core/backend/authentication/tokenRenewal';
import type { PublicationServiceDocument } from '@core/backend/reports/archive';
import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';

/** A screen may have been open for longer than an access token holds: one that has expired is renewed at the press. */
async function openWithToken(toLink: (token: string) => string) {
  const { customerId } = appStore;
  try {
    await refreshAccessToken();
  } catch {
    // The session is over, and the sign-in form takes the place of the screen.
    return;
  }
  const { accessToken = '' } = await getIdentity();
  if (appStore.customerId === customerId) await openUrl(toLink(accessToken));
}

export const openArchiveFile = (path: string) => openWithToken((token) => toReportLink(path, token));

export const openStatement = (statement: PublicationServiceDocument) =>
  openWithToken((token) => toPublicationServiceLink(statement, token));

export const openContract = (contractId: number | string, customerId: number) =>
  openWithToken((token) => GetContractUrl(contractId, customerId, token));
