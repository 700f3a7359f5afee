/** The start is over by then. The service keeps what happens meanwhile. */
const started = new Promise((done) => setTimeout(done, 1000))

/** A third of a megabyte that the first screen does not need, and does not wait for. */
export const mqttCode = () => started.then(() => import('mqtt'))
