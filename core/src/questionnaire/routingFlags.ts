/*
 * Reads the stores afresh on each call, so the flags hold for that moment alone. proposalShow does
 * not depend on a customer.
 */
import { isWeb } from '@core/platform/platformFlags';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import type { RoutingFlags } from './questionRouting';

/** What the signed-in customer's contracts say about the way through the questions. */
export function routingFlags(): Required<RoutingFlags> {
  // Tested first, so that no contract property is read without a customer.
  const isCustomer = appStore.customerMaybe !== undefined;
  return {
    showRisk: isCustomer && appStore.isDigiDiscretionary,
    consultativeWithoutContract: isCustomer && appStore.isConsultativeWithoutContract,
    consultativeOrOpening: isCustomer && appStore.isConsultativeOrOpening,
    proposalShow: questionStore.tupasDone && isWeb,
  };
}
