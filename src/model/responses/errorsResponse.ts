import { type Accepted, list, object, sparse, text } from './format';

/** What the reservation system answers to a request that it refuses. */
const errorListResponseSchema = object({ errors: list(sparse({ code: text, type: text })) });

/** The record of a failed request, which holds such an answer. */
export const errorResponseSchema = object({ data: errorListResponseSchema });
export interface ErrorResponse extends Accepted<typeof errorResponseSchema> {}
