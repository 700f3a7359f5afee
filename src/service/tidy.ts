const sums =
  /(amount|price|total|sum|cost|balance|paid|gained|verified|income|expense|receivable|payable|debit|credit)$/i
const figure = /^-?\d+(\.\d+)?$/

/**
 * Makes data of the service as pages take them, whoever wrote them: what is empty is missing, so that a default stands
 * in for it, and sums that came as texts can be added up. Ids stay as they came.
 */
export function tidy<Data>(data: Data): Data {
  if (Array.isArray(data)) data.forEach(tidy)
  else if (data && typeof data === 'object') {
    const record = data as Record<string, unknown>
    for (const [name, value] of Object.entries(record)) {
      if (value === null) record[name] = undefined
      else if (typeof value === 'string' && sums.test(name) && figure.test(value)) record[name] = Number(value)
      else tidy(value)
    }
  }
  return data
}
