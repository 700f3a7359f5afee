/** An answer of the service that says no: HTTP 200 with a code of its own and a text for the user. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code: number | string = 400,
  ) {
    super(message)
  }
}

export function refuse(message: string, code?: number | string): never {
  throw new Refusal(message, code)
}
