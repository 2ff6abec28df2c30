/** Where screens report what their users do. The app records nothing. */
export const Analytics = {
  screenView(_routeName: string) {},
  event(_category: string, _action: string, _label?: string, _value?: number) {},
};
