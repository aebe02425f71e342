/** Which objects of a class to read, for example `{ predicate: 'date >= $0 && date <= $1', args: [start, end] }`. */
export interface CacheQuery {
  readonly predicate: string;
  readonly args: readonly (string | number)[];
}

const comparison = /^(\w+) (==|>=|<=) \$(\d+)$/;

/** Makes a filter from a query. The predicate is parsed only once, not for each object. */
export function toFilter({ predicate, args }: CacheQuery): (object: object) => boolean {
  const conditions = predicate.split(' && ').map(condition => {
    const [, property, operator, position] = comparison.exec(condition) ?? [];
    if (!property) throw new Error(`The store cannot read the condition "${condition}"`);
    const argument = args[Number(position)];
    return (object: object) => {
      const value: unknown = Reflect.get(object, property);
      if (operator === '==') return value === argument;
      const difference = Number(value) - Number(argument);
      return operator === '>=' ? difference >= 0 : difference <= 0;
    };
  });
  return object => conditions.every(isMet => isMet(object));
}
