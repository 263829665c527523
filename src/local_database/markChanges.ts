import { Subscribers } from '../platform/subscribers'

/** Told by the operations that write an exhibit's favourite or seen mark. */
export const markChanges = new Subscribers<void>()
