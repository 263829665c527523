let lastQuestion: Promise<unknown> = Promise.resolve()

/**
 * Asks for a permission once the visitor has answered the question before. Android shows one at a time, and cancels a
 * request that comes meanwhile, which the plugins report as a refusal.
 */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = lastQuestion.then(ask)
  lastQuestion = answer.catch(() => {})
  return answer
}
