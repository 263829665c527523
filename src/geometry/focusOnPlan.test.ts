import { expect, test } from 'vitest'
import { focusOnPlan } from './focusOnPlan'

test.each([320, 500])('a visitor on a floor plan stands in the middle of a box %i pixels high', height => {
  const place = focusOnPlan({ x: 100, y: 200 }, { width: 400, height })
  expect(place.x + 100 * place.zoom).toBe(200)
  expect(place.y + 200 * place.zoom).toBe(height / 2)
})
