/** A third of a megabyte that the first screen does not need. */
export const mqttCode = () => import('mqtt')
