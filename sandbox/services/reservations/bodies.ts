/*
 * Defines the parts that request bodies share, so that handlers get names instead of code numbers.
 */
import { z } from 'zod';

import { findCodeName, GENDERS } from '../../airline/codes';

/** Accepts the number of a code, and converts it to its name. */
export function codeSchema<Name extends string>(codes: Readonly<Record<Name, number>>) {
  return z.number().transform((number, context): Name => {
    const name = findCodeName(codes, number);
    if (name !== undefined) return name;
    context.addIssue(`${number} is none of ${JSON.stringify(codes)}`);
    // The issue added above makes the parse fail. This value only satisfies the return type and
    // never reaches a handler.
    return z.NEVER;
  });
}

export const gender = codeSchema(GENDERS);

/**
 * Seconds are required, a zone or fraction is refused, and the value stays a text.
 */
export const dateTime = z
  .string()
  .regex(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/, 'Expected a time like 2030-05-02T09:15:00');

export const address = z.strictObject({
  lineOne: z.string().optional(),
  lineTwo: z.string().optional(),
  lineThree: z.string().optional(),
  city: z.string().optional(),
  provinceState: z.string().optional(),
  postalCode: z.string().optional(),
  countryCode: z.string().optional(),
});
