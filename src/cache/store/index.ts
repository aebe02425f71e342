export { Cache, CacheImpl, type Load } from './cache';
export { CacheConfiguration } from './cacheConfiguration';
export { CacheProvider } from './CacheProvider';
export type { CacheQuery } from './cacheQuery';
export type { ClassName, GivenRecord, StoredObject } from './storedObject';
export { useCacheObjects, useCacheQuery } from './useCacheQuery';
export { CacheWriteMode } from './writeTransaction';
