/** The `contactTypeCode` of the contact whom the airline writes to. */
export const PRIMARY_TYPE_CODE = 'P';

/** The `contactTypeCode` of a booking's emergency contact. */
export const EMERGENCY_TYPE_CODE = 'E';
