import { anyText, number, object, text } from './format';

/** The reservation system's token for a guest or a member. */
export const navitaireAccessTokenResponseSchema = object({
  data: object({ token: text, idleTimeoutInMinutes: number }),
});

/** The app's own token for the airline's other services. */
export const brevanAccessTokenResponseSchema = object({ access_token: anyText });
