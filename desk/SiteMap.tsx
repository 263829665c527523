/*
 * Draws a site as an SVG whose unit is the metre, and turns clicks on it back into places. The
 * first corner of the floor plan is the origin, and the map is turned so that the plan lies
 * straight; without a plan the entrance is the origin and north is up. `pointOf` leads from a
 * place to the map and `pick` leads back, so a change to one needs its reverse in the other.
 */
import { alpha, Box, Stack, Typography } from '@mui/material'
import type { MouseEvent } from 'react'
import { degrees, radians } from '../src/geometry/angles'
import type { LocationClass } from '../src/geometry/position'
import { moved, type Place, way } from '../src/platform/browser/signals'
import type { Standpoint } from '../src/platform/browser/Walker'
import { themes } from '../src/shared/theme'
import type { Site } from './sites'

interface Props {
  site?: Site
  visitor?: Standpoint | null
  found: LocationClass | null
  onPick(place: Place): void
}

const height = 230
/** Floor plans are light, so the map has the light theme's colours in a dark window too. */
const { primary, secondary, error, success, common, grey } = themes.light.palette
/**
 * Shared with the empty box, so the panel keeps its layout while there is no site.
 */
const frame = { height, width: '100%', borderRadius: 1, bgcolor: grey[100] }

/** The visitor's floor from above, in metres, with stops and the reach of beacons. A click puts the visitor there. */
export function SiteMap({ site, visitor, found, onPick }: Props) {
  if (!site) return <Box sx={frame} />
  // On the stairs the lower floor shows: 1.5 gives 1. Outdoors, or without a visitor, it is floor
  // 0.
  const floor = Math.floor(visitor?.floor ?? 0)
  const plan = site.floorPlans.find(plan => plan.floor === floor)
  const origin = plan?.corners[0] ?? site.entrance
  const bearing = plan?.bearing ?? 0
  // With a bearing of 30, a place 10 metres away at heading 120 has an angle of 90 and lies at
  // (10, 0), to the right. The minus is there because y grows downwards in SVG.
  const pointOf = (place: Place) => {
    const { metres, heading } = way(origin, place)
    const angle = radians(heading - bearing)
    return { cx: metres * Math.sin(angle), cy: -metres * Math.cos(angle) }
  }

  const stops = site.stops.filter(({ place }) => (place.floor ?? 0) === floor)
  // The entrance is always among the points, so the minimum and maximum below are finite. Beacons
  // and the visitor don't count, and may lie outside the view.
  const points = [site.entrance, ...(plan?.corners ?? []), ...stops.map(stop => stop.place)].map(pointOf)
  const [xs, ys] = [points.map(point => point.cx), points.map(point => point.cy)]
  const [left, top] = [Math.min(...xs), Math.min(...ys)]
  const [wide, high] = [Math.max(...xs) - left, Math.max(...ys) - top]
  // Roughly the metres in one pixel of the screen; sizes multiplied by it look alike on small and
  // large sites. For 80 by 30 metres it is 50 / 230, about 0.22. The 10 keeps the scale above zero
  // when all points coincide.
  const pixel = Math.max(wide / 1.6, high, 10) / height
  const pad = 10 * pixel
  // The corner opposite the origin, so its coordinates are also the width and height of the
  // drawing.
  const planEnd = plan && pointOf(plan.corners[2])

  function pick({ currentTarget, clientX, clientY }: MouseEvent<SVGSVGElement>) {
    // The inverse matrix leads from the screen to metres, whatever size the map has.
    const { x, y } = new DOMPoint(clientX, clientY).matrixTransform(currentTarget.getScreenCTM()!.inverse())
    // A click beside the plan, or on a map without one, puts the visitor outdoors, with no floor.
    const isInside = planEnd && x > 0 && y > 0 && x < planEnd.cx && y < planEnd.cy
    // The reverse of `pointOf`: a click at (10, 0) gives 90 degrees, and a bearing of 30 makes
    // that heading 120.
    const place = moved(origin, Math.hypot(x, y), bearing + degrees(Math.atan2(x, -y)))
    onPick({ ...place, floor: isInside ? floor : undefined })
  }

  const here = visitor && pointOf(visitor)
  // Later shapes cover earlier ones, so the visitor comes last. The circle of the found place is
  // at least 9 pixels in radius, to show around the visitor's dot of 6 even when the accuracy is
  // finer.
  return (
    <Box
      component="svg"
      role="img"
      aria-label={`Map of ${site.name}`}
      viewBox={`${left - pad} ${top - pad} ${wide + 2 * pad} ${high + 2 * pad}`}
      onClick={pick}
      sx={{ ...frame, cursor: 'crosshair' }}
    >
      <title>Click to put the visitor there</title>
      {planEnd && (
        <image href={`/api/images/full/${plan.drawing}.png`} width={planEnd.cx} height={planEnd.cy} />
      )}
      {site.beacons
        .filter(beacon => beacon.floor === floor)
        .map(beacon => (
          <circle
            key={beacon.id}
            {...pointOf(beacon)}
            r={beacon.accuracy}
            fill={primary.main}
            opacity={0.08}
          />
        ))}
      {stops.map(({ exhibitId, name, place }) => (
        <circle key={exhibitId} {...pointOf(place)} r={3.5 * pixel} fill={secondary.dark}>
          <title>{name}</title>
        </circle>
      ))}
      {found?.floor === floor && (
        <circle
          {...pointOf(found)}
          r={Math.max(found.accuracy, 9 * pixel)}
          fill={success.light}
          fillOpacity={0.15}
          stroke={success.main}
          strokeWidth={1.5 * pixel}
        />
      )}
      {here && (
        <g
          fill={error.main}
          transform={`translate(${here.cx} ${here.cy}) rotate(${(visitor.heading ?? 0) - bearing}) scale(${pixel})`}
        >
          <path d="M0 0 L-11 -19 A22 22 0 0 1 11 -19 Z" opacity={0.3} />
          <circle r={6} stroke={common.white} strokeWidth={2} />
        </g>
      )}
    </Box>
  )
}

/**
 * These repeat the colours of the shapes above and must change along with them. The beacon's is
 * stronger here than on the map, where a single circle is very faint.
 */
const legend = {
  Visitor: error.main,
  'Found by the app': success.light,
  Exhibit: secondary.dark,
  Beacon: alpha(primary.light, 0.5),
}

export const MapLegend = () => (
  <Stack direction="row" sx={{ justifyContent: 'space-between' }}>
    {Object.entries(legend).map(([name, color]) => (
      <Typography key={name} variant="caption" color="textSecondary">
        <span style={{ color }}>●</span> {name}
      </Typography>
    ))}
  </Stack>
)
