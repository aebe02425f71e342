import { z } from 'zod';

import { GENDERS, findCodeName } from '../../airline/codes';

/** A code that the app sends as a number, read as its name. */
export function codeSchema<Name extends string>(codes: Readonly<Record<Name, number>>) {
  return z.number().transform((number, context): Name => {
    const name = findCodeName(codes, number);
    if (name !== undefined) return name;
    context.addIssue(`${number} is none of ${JSON.stringify(codes)}`);
    return z.NEVER;
  });
}

export const gender = codeSchema(GENDERS);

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
