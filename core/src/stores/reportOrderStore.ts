import { makeAutoObservable } from 'mobx';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { dropWithCustomer } from './customerData';

/** Carries one order of e-mailed reports from screen to screen. */
export class ReportOrderStore {
  /** The packages that the reports tab loaded last. */
  orders: ReportOrder[] = [];
  reportOrder?: ReportOrder = undefined;
  reportPackage?: 'Rovevo' | 'Bookkeeper' | 'Custom' = undefined;

  constructor() {
    makeAutoObservable(this);
    dropWithCustomer(() =>
      Object.assign(this, { orders: [], reportOrder: undefined, reportPackage: undefined }),
    );
  }
}

export const reportOrderStore = new ReportOrderStore();
