/** The `contactTypeCode` of a booking's emergency contact. */
export const EMERGENCY_TYPE_CODE = 'E';
