/** A failure that belongs to everyday business, such as a refusal of the service: no crash report tells of it. */
export class EverydayFailure extends Error {}
