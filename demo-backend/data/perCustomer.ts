/** Works something out once for each customer, however often it is asked for. */
export function perCustomer<Value>(build: (customerId: string) => Value) {
  const known = new Map<string, Value>();
  return (customerId: string): Value => {
    if (!known.has(customerId)) known.set(customerId, build(customerId));
    return known.get(customerId) as Value;
  };
}
