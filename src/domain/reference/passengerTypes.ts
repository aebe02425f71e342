import { mapPassengerTypeResponseToMemory } from '@/cache';
import { PassengerTypeBusinessModel } from '@/graphql';
import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import type { PassengerTypeAgeRange } from '@/model/records';

import { readGraph } from '../common/requests';

export async function retrievePassengerTypesStatelessAsync(): Promise<PassengerTypeAgeRange[]> {
  const response = await readGraph(PassengerTypeBusinessModel, {
    cultureCode: Locales.languageTag(getLocale()),
  });
  return mapPassengerTypeResponseToMemory(response?.q0?.values);
}
