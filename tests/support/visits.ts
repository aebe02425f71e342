import type { Page } from 'playwright-core';

/** The values that were reported for each visit of a screen. */
export const readVisits = (page: Page, route: string) =>
  page.evaluate(
    name =>
      brevanPhone?.monitoring.flatMap(report =>
        report.kind === 'action' && report.name === name ? [report.values] : [],
      ),
    `${route} - initialize `,
  );
