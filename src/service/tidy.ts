/** How names end whose figures are numbers in every reply. Those of an account have more digits than a number holds. */
const numbers =
  /(amount|price|total|sum|cost|balance|paid|gained|verified|income|expense|receivable|payable|debit|credit|planned|occurred|assets|progress|rates?|skilledMd|quantity|(^|[^c])count|audit|time|date|day)$/i
const figure = /^-?\d+(\.\d+)?(E[+-]?\d+)?$/

/**
 * Makes data of the service as pages take them, whoever wrote them: what is empty is missing, so that a default stands
 * in for it, and sums, counts and times that came as texts are numbers. Ids stay as they came.
 */
export function tidy<Data>(data: Data): Data {
  if (Array.isArray(data)) data.forEach(tidy)
  else if (data && typeof data === 'object') {
    const record = data as Record<string, unknown>
    for (const [name, value] of Object.entries(record)) {
      if (value === null) record[name] = undefined
      else if (typeof value === 'string' && figure.test(value) && numbers.test(name)) record[name] = Number(value)
      else tidy(value)
    }
  }
  return data
}
