/** Whether the visitor is on the way into a museum. A second tap meanwhile must not start another way in. */
export const entering = { isUnderWay: false }
