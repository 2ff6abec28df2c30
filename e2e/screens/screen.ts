import type { Page } from '@playwright/test';
import type { RouteName, RouteParams } from '@core/navigation/routeParams';

export type TestApp = NonNullable<Window['testApp']>;

export interface Screen<Params = unknown> {
  /** Who looks at it: a demo customer, by the first part of the e-mail address, or nobody. Aino by default. */
  customer?: string | null;
  /** What the route is opened with. A function runs in the page: it can use nothing but the app that it is handed. */
  params?: Params | ((app: TestApp) => Params);
  /** Opens the screen, where its name and parameters are not enough. */
  open?: (page: Page) => Promise<unknown>;
}

/** The screens of one area, by route. */
export type Screens = {
  readonly [Name in RouteName]?: Screen<Name extends keyof RouteParams ? RouteParams[Name] : undefined>;
};
