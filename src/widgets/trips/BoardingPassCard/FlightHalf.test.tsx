import { render, screen } from '@testing-library/react';

import type { BoardingPassDetails } from '@/domain/boardingPasses';

import { FlightHalf } from './FlightHalf';

test.each([
  [{ gate: 'B22', seat: '12A' }, ['B22', '12A'], ['Gate B22', 'Seat 12A']],
  [{}, ['---', '---'], ['Gate not available', 'Seat ---']],
])('a pass with %j shows %j and is read out as %j', (known, shown, heard) => {
  render(<FlightHalf boardingPass={known as BoardingPassDetails} />);
  const facts = screen.getAllByLabelText(/^(Gate|Seat) /);
  expect(facts.map(fact => fact.lastChild?.textContent)).toEqual(shown);
  expect(facts.map(fact => fact.getAttribute('aria-label'))).toEqual(heard);
});
