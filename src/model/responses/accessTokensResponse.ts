import { anyText, number, object, text } from './format';

/** The reservation system's token, anonymous or a member's. */
export const navitaireAccessTokenResponseSchema = object({
  data: object({ token: text, idleTimeoutInMinutes: number }),
});

/** The token with which the app itself calls the airline's own services. */
export const brevanAccessTokenResponseSchema = object({ access_token: anyText });
