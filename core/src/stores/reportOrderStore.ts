import { makeAutoObservable } from 'mobx';
import type { ReportOrder } from '@core/backend/reports/reportOrder';

/** Carries one order of e-mailed reports from screen to screen. */
export class ReportOrderStore {
  /** The packages that the reports tab loaded last. */
  orders: ReportOrder[] = [];
  reportOrder?: ReportOrder = undefined;
  reportPackage?: 'Rovevo' | 'Bookkeeper' | 'Custom' = undefined;

  constructor() {
    makeAutoObservable(this);
  }
}

export const reportOrderStore = new ReportOrderStore();
