/**
 * Describes the meridian record that the cards read; one scale of three statuses serves the
 * current meridian, the list and the acupoints.
 */
export type MeridianStatus = 'high' | 'normal' | 'low';

/** The twelve meridians at the present double-hour, as the service reads them. */
export type MeridianArchive = {
  /**
   * May be absent; the screen then leaves out the sources card.
   */
  dataSources?: {
    ziwu: boolean;
    /**
     * Confidence is a fraction, shown times 100.
     */
    wenDiagnosis: { available: boolean; type?: string; dominantZangfu?: string; confidence?: number };
    vitalMonitor: { available: boolean; source?: string; metrics?: string[] };
  };
  current: {
    /** Such as "申时（15:00-17:00）". */
    time: string;
    name: string;
    organ: string;
    element: string;
    value: number;
    status: MeridianStatus;
    advice: string;
  };
  meridians: {
    name: string;
    element: string;
    value: number;
    status: MeridianStatus;
    sources: string[];
    /**
     * Only the first label is displayed, so the order matters.
     */
    vitalLinks: { label: string }[];
  }[];
  meridianReading: { summary: string; advice: string; relation: string };
  keyAcupoints: { name: string; meridian: string; status: MeridianStatus; detail: string; advice: string }[];
};
