import { makeAutoObservable, observableRef } from 'mobx';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { outdateLoads } from '@core/loading/runLoad';
import { dropWithCustomer } from './customerData';

/** Carries one order of e-mailed reports from screen to screen. */
export class ReportOrderStore {
  /** The customer's packages; unknown until a list has come, and again after a change. */
  orders?: ReportOrder[] = undefined;
  loadingOrders = false;
  ordersFailed = false;
  /** Pending while an order is being saved. */
  saving?: Promise<unknown> = undefined;
  reportOrder?: ReportOrder = undefined;
  reportPackage?: 'Rovevo' | 'Bookkeeper' | 'Custom' = undefined;

  constructor() {
    // Held as they are: forms take copies of them.
    makeAutoObservable(this, { orders: observableRef, reportOrder: observableRef, saving: false });
    dropWithCustomer(() => {
      outdateLoads(this);
      Object.assign(this, {
        orders: undefined,
        ordersFailed: false,
        saving: undefined,
        reportOrder: undefined,
        reportPackage: undefined,
      });
    });
  }
}

export const reportOrderStore = new ReportOrderStore();
