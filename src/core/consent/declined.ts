/** The user was asked first, and has said no: nothing went wrong, and nobody needs to be told. */
export class DeclinedError extends Error {
  override name = 'DeclinedError';

  constructor() {
    super('The user has not agreed.');
  }
}
