/** An answer that the identity client turns into an error of that name. */
export class Refusal extends Error {
  constructor(
    override readonly name: string,
    message: string,
  ) {
    super(message)
  }
}
