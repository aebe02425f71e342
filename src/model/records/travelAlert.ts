/** A warning about weather or a strike, for example. */
export interface TravelAlert {
  /** 6 marks a general alert. */
  alertType: number;
  title: string;
  summary: string;
  modifiedDate: string;
}
