export type Unsubscribe = () => void;

/** Functions that are called when something happens, in the order in which they were added. */
interface Listeners<T> {
  add(listener: (value: T) => void): Unsubscribe;
  notify(value: T): void;
}

export function createListeners<T>(): Listeners<T> {
  let listeners: ((value: T) => void)[] = [];
  return {
    add(listener) {
      const entry = (value: T) => listener(value);
      listeners = [...listeners, entry];
      return () => {
        listeners = listeners.filter(other => other !== entry);
      };
    },
    notify: value => listeners.forEach(listener => listener(value)),
  };
}
