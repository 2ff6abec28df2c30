import { runInAction } from 'mobx';

/** Given the customer who comes into view; nobody at sign-out. */
type Drop = (nextCustomerId?: number) => void;

const drops: Drop[] = [];

/**
 * What belongs to a customer goes with the customer. A store says in its constructor what that is:
 *
 *     dropWithCustomer(() => Object.assign(this, { report: undefined, selectedPortfolios: [] }));
 */
export function dropWithCustomer(drop: Drop) {
  drops.push(drop);
}

/** Runs before another customer is set, so that nothing of the former one can show under the new name. */
export function dropCustomerData(nextCustomerId?: number) {
  runInAction(() => drops.forEach((drop) => drop(nextCustomerId)));
}
