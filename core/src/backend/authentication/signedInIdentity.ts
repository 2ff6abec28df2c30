import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';

/** For calls about the signed-in person. A renewed identity may lack the person's id and then carries a stand-in. */
export async function getSignedInIdentity() {
  const identity = await getIdentity();
  return { ...identity, customerId: appStore.baseCustomerId || identity.customerId };
}
