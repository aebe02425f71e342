/** Delays all further responses of the sandbox airline by a second. */
export async function delayResponses(airline: string) {
  const fault = { path: '*', kind: 'delay', delayMs: 1000, times: 100_000 };
  await fetch(`${airline}/control/faults`, { method: 'POST', body: JSON.stringify(fault) });
}
