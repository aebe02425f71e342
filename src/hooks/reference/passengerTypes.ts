import { mapPassengerTypeResponseToMemory } from '@/cache';
import { PassengerTypeBusinessModel } from '@/graphql';
import { getLocale, Locales, type PassengerTypeAgeRange } from '@/model';

import { readGraph } from '../common/requests';

export async function retrievePassengerTypesStatelessAsync(): Promise<PassengerTypeAgeRange[]> {
  const answer = await readGraph(PassengerTypeBusinessModel, {
    cultureCode: Locales.languageTag(getLocale()),
  });
  return mapPassengerTypeResponseToMemory(answer?.q0?.values);
}

const operations = { retrievePassengerTypesStatelessAsync };
export const usePassengerTypes = () => operations;
