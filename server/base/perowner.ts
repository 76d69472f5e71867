/** Keeps a record of each owner, made when first asked for. */
export function perOwner<Owner extends object, T>(fresh: (owner: Owner) => T): (owner: Owner) => T {
  const records = new WeakMap<Owner, T>();
  return (owner) => {
    const record = records.get(owner) ?? fresh(owner);
    records.set(owner, record);
    return record;
  };
}
