/** Builds a URL; every inserted value is percent-encoded. */
export function url(parts: TemplateStringsArray, ...values: (string | number | boolean)[]): string {
  return String.raw({ raw: parts }, ...values.map((value) => encodeURIComponent(value)));
}

type QueryValue = string | number | boolean | null | undefined;

/**
 * A query string in the order of its members, "?" included. Absent and empty values are left out;
 * a list repeats its name.
 */
export function query(members: Readonly<Record<string, QueryValue | readonly QueryValue[]>>): string {
  const pairs = Object.entries(members).flatMap(([name, value]) =>
    [value]
      .flat()
      .filter((single) => single !== undefined && single !== null && single !== '')
      .map((single) => `${name}=${encodeURIComponent(String(single))}`),
  );
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}
