/*
 * Copies the operating system of the simulated phone once, at load, so later changes to the phone
 * do not reach this constant.
 */
import { phone } from '../phone.web';
import type { OperatingSystem } from '.';

export const operatingSystem: OperatingSystem = phone.operatingSystem;
