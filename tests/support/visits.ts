import type { Page } from 'playwright-core';

/** What the airline's figures tell of each visit of a screen. */
export const readVisits = (page: Page, route: string) =>
  page.evaluate(
    name =>
      brevanPhone?.monitoring.flatMap(report =>
        report.kind === 'action' && report.name === name ? [report.values] : [],
      ),
    `${route} - initialize `,
  );
