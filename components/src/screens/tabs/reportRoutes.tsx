import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { CloseToReports } from '@components/screens/app/CloseButtons';
import { ReportScreen } from '@components/screens/reports/ReportScreen';
import { ROUTE_REPORT } from '@core/constants/ReportRoutes';
import type { TextKey } from '@core/language/translation';
import { type HeaderPreset, withoutLeft } from './profileHeaders';

export interface ReportRoute {
  name: string;
  /** A function, so that a screen's module runs when the screen is first opened. */
  screen: () => ComponentType<any>;
  preset?: HeaderPreset;
  title?: TextKey;
  adjustments?: NativeStackNavigationOptions;
}

/** The steps of an order of e-mailed reports lead back to the dashboard from anywhere. */
export const ReportNavigationOptions: HeaderPreset = (t) => ({
  title: t('menu.report-orders'),
  headerRight: () => <CloseToReports />,
});

/** Every screen of the reports tab, the first one first. */
export const reportRoutes: readonly ReportRoute[] = [
  { name: ROUTE_REPORT, screen: () => ReportScreen, title: 'menu.reports', adjustments: withoutLeft },
];
