import type { Page } from 'playwright-core';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** What is wrong with it follows its name. */
export const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name: new RegExp(`^${name}`, 'i') });

export const choose = (page: Page, name: string, option: string) =>
  page.getByRole('combobox', { name }).selectOption({ label: option });
