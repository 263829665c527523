const zoom = 2.5

/** How a floor plan is moved and enlarged for a point on it to stand in the middle of the box that shows it. */
export const focusOnPlan = (point: { x: number; y: number }, box: { width: number; height: number }) => ({
  x: box.width / 2 - point.x * zoom,
  y: box.height / 2 - point.y * zoom,
  zoom,
})
