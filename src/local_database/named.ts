/**
 * One operation for each name, called by a common beginning and that name:
 * `named('delete', { Room: 'Rooms' }, deleteOf)` is `{ deleteRoom: deleteOf('Rooms') }`.
 */
export function named<Beginning extends string, Name extends string, Subject, Operation>(
  beginning: Beginning,
  subjects: Readonly<Record<Name, Subject>>,
  make: (subject: Subject) => Operation,
) {
  const entries = Object.entries<Subject>(subjects).map(([name, subject]) => [
    beginning + name,
    make(subject),
  ])
  return Object.fromEntries(entries) as { [N in Name as `${Beginning}${N}`]: Operation }
}
