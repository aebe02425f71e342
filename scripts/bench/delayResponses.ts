/** From now on each answer of the airline takes a second. */
export async function delayResponses(airline: string) {
  const fault = { path: '*', kind: 'delay', delayMs: 1000, times: 100_000 };
  await fetch(`${airline}/control/faults`, { method: 'POST', body: JSON.stringify(fault) });
}
