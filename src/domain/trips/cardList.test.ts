/** @sandbox */
import { waitFor } from '@testing-library/react';

import type { UserTrip } from '@/model/records';

import { clearFaultsAndRequests, fetchRecordedRequests } from '../../../tests/support/airline';
import { makeTrip } from '../../../tests/support/bookings';
import { createCardList } from './cardList';

interface Card {
  trip: UserTrip;
  loading: boolean;
  error: boolean;
  status?: string;
}

const out = makeTrip({ journeyKey: 'out' });
const back = makeTrip({ journeyKey: 'back' });
const added = makeTrip({ journeyKey: 'added' });

/** The status that the airline returns for each trip. Without one, the card cannot be completed. */
let answers: Record<string, string> = {};

function makeList() {
  const list = createCardList<Card>({
    buildInitialCard: trip => ({ trip, loading: true, error: false }),
    async completeCard(trip, _airports, show) {
      const status = answers[trip.journeyKey];
      if (status === undefined) throw new Error('No answer');
      show({ trip, loading: false, error: false, status });
    },
    hasPass: () => false,
  });
  const listCardStates = () =>
    list.getCards().map(({ trip, loading, error, status = '' }) => {
      const state = loading ? 'loading' : error ? 'error' : status;
      return `${trip.journeyKey}: ${state}`;
    });
  return { ...list, listCardStates };
}

test('without trips, the airports are not requested', async () => {
  await clearFaultsAndRequests();
  await makeList().load(async () => []);
  expect(await fetchRecordedRequests('v1/airports')).toEqual([]);
});

test('a card that cannot be loaded again returns to its former content, and the load fails', async () => {
  const { load, refreshCard, listCardStates } = makeList();
  answers = { out: 'on time' };
  await load(async () => [out, back]);
  expect(listCardStates()).toEqual(['out: on time', 'back: error']);

  answers = { back: 'on time' };
  await expect(load(async () => [out, back])).rejects.toThrow('No answer');
  expect(listCardStates()).toEqual(['out: on time', 'back: on time']);

  const failure = load(async () => {
    throw new Error('The trips could not be loaded');
  });
  expect(listCardStates()).toEqual(['out: loading', 'back: loading']);
  await expect(failure).rejects.toThrow('The trips could not be loaded');
  expect(listCardStates()).toEqual(['out: on time', 'back: on time']);

  answers = { out: 'delayed', back: 'delayed' };
  await refreshCard(out);
  expect(listCardStates()).toEqual(['out: delayed', 'back: on time']);
});

test('a card that cannot be completed still gets the latest version of its trip', async () => {
  const { load, getCards } = makeList();
  const moved = makeTrip({ ...out, departure: '2030-05-02T06:00:00' });
  answers = {};
  await load(async list => {
    await list([out]);
    return [moved];
  });
  expect(getCards()).toMatchObject([{ trip: moved, error: true }]);

  answers = { out: 'on time' };
  await load(async () => [out]);
  answers = {};
  await expect(load(async () => [moved])).rejects.toThrow('No answer');
  expect(getCards()).toMatchObject([{ trip: moved, status: 'on time' }]);
});

test('trips that are listed early are completed while the others are still being found', async () => {
  const { load, listCardStates } = makeList();
  answers = { out: 'on time', back: 'on time' };
  let findAll = (_trips: UserTrip[]) => {};
  const loading = load(async list => {
    await list([out]);
    return new Promise(resolve => (findAll = resolve));
  });
  await waitFor(() => expect(listCardStates()).toEqual(['out: on time']));
  answers = { back: 'on time' };
  findAll([out, back]);
  await loading;
  expect(listCardStates()).toEqual(['out: on time', 'back: on time']);
});

test('only the latest load shows its trips, together with those that are added meanwhile', async () => {
  const { load, add, listCardStates } = makeList();
  answers = { out: 'on time', back: 'on time', added: 'on time' };
  let findLate = (_trips: UserTrip[]) => {};
  const overtaken = load(() => new Promise(resolve => (findLate = resolve)));
  await load(async list => {
    await list([out]);
    expect(listCardStates()).toEqual(['out: loading']);
    return [out];
  });
  await add([added, out]);
  findLate([back]);
  await overtaken;
  expect(listCardStates()).toEqual(['out: on time', 'added: on time']);
});
