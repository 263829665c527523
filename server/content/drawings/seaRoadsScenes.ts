/*
 * Composes larger scenes from scenery and exhibits, each layer painted over the one before. Two of
 * the functions create a canvas and return a whole picture; the other two draw on a canvas they
 * are given, placed around or above the point (0, 0), so they can serve as exhibits themselves. An
 * exhibit gets the same canvas as the scene around it, because that canvas also wraps the result.
 */
import { Canvas } from './canvas.ts'
import { metal, raised } from './materials.ts'
import { emblem } from './objects/emblems.ts'
import { wreath } from './objects/jewellery.ts'
import { sailingBrig } from './objects/ship.ts'
import { hills, paving, type Sky, sky, water } from './scenery.ts'
import { ellipse, group, path, randomNumbers, times } from './shapes.ts'
import { spot } from './soft.ts'
import { type Exhibit, vignette } from './stage.ts'

/** The bronze head as a diver saw it. */
export function boxerOnSeabed(head: Exhibit) {
  const canvas = new Canvas()
  const random = randomNumbers(6)
  // Each ray widens from 70 at the top to between 180 and 240 at the bottom, so the light seems to
  // spread.
  const rays = times(7, index =>
    path(
      `M${200 + index * 190} -40L${60 + index * 210} 1200H${240 + index * 220}L${270 + index * 190} -40Z`,
      'fill="#d9fbf4" opacity="0.1"',
    ),
  )
  const bubbles = times(26, () => {
    const [x, y, r] = [1060 + random() * 130, random() * 760, 4 + random() * 15]
    return ellipse(
      x,
      y,
      r,
      r,
      'fill="#ffffff" fill-opacity="0.14" stroke="#eafffb" stroke-opacity="0.7" stroke-width="3"',
    )
  })
  const dune = 'M0 930C300 820 560 900 800 900S1300 800 1600 890V1200H0Z'
  const grains = canvas.clouds('0.02 0.09', [0.05, 0.16, 0.2], { seed: 3, contrast: 1.5, level: -0.55 })
  // The foot lies at y 960, below the edge of the dune, which is painted later and hides it.
  const weed = (x: number, tall: number) =>
    path(
      `M${x} 960C${x - 50} ${960 - tall * 0.4} ${x + 50} ${960 - tall * 0.6} ${x - 8} ${960 - tall}C${x + 70} ${960 - tall * 0.6} ${x - 16} ${960 - tall * 0.4} ${x + 26} 960Z`,
      'fill="#1f5a4a"',
    )
  // The head comes between two layers of sand, so the front one covers its lowest part and it
  // seems half sunk. The blue-green sheet tints all that precedes it; the bubbles come last and
  // stay bright.
  return canvas.svg(
    [
      `<rect width="1600" height="1200" fill="${canvas.linear(['#5fc0bd', '#1f7d8c', '#0b3a50'])}"/>`,
      rays.join(''),
      ...[
        [260, 300, 90],
        [420, 240, 70],
        [360, 390, 60],
        [1330, 420, 110],
      ].map(([x, y, size]) => emblem('fish', x, y, size, '#0f4a5a')),
      weed(170, 420),
      weed(260, 300),
      weed(1430, 460),
      path(dune, 'fill="#9fb49a"'),
      group(head(canvas), 'transform="translate(400 930) rotate(68) scale(0.92)"'),
      path(
        'M0 1010C300 940 560 1010 840 980S1300 930 1600 1000V1200H0Z',
        `fill="${canvas.linear(['#c4cfa8', '#6f8f86'])}"`,
      ),
      `<rect y="960" width="1600" height="240" filter="${grains}" opacity="0.45"/>`,
      `<rect width="1600" height="1200" fill="#0a5a70" opacity="0.24"/>`,
      ...bubbles,
    ].join(''),
  )
}

/** A sailor's painting in its frame. */
export function brigPainting(canvas: Canvas) {
  const frame = 'M-640 -480H640V480H-640ZM-550 -390V390H550V-390Z'
  // The hole in the frame is 1100 by 780. The scene, scaled by 0.695, is 1112 by 834, which leaves
  // a margin for edges that the brush filter shifts. The clip sits outside the filter, so the cut
  // stays straight.
  const view = canvas.clip('<rect x="-550" y="-390" width="1100" height="780"/>')
  // The brig comes before the water, so the sea hides what reaches below y 872, and the pale spot
  // softens that line.
  const scene = [
    sky(canvas, 'evening', 800, 4),
    hills(canvas, '#6f6f95', 730, 810, 31, 36),
    group(sailingBrig(canvas), 'transform="translate(830 900) scale(0.82)"'),
    water(canvas, '#2f6f84', 872, 1200, 8),
    spot(canvas, 830, 884, 406, 19, '#eef6f0', 0.6),
  ].join('')
  const strokes = canvas.filter(
    '<feTurbulence type="fractalNoise" baseFrequency="0.03 0.014" numOctaves="2" seed="7" result="n"/><feDisplacementMap in="SourceGraphic" in2="n" scale="13" xChannelSelector="R" yChannelSelector="G"/>',
  )
  return [
    group(
      group(group(scene, 'transform="translate(-556 -400) scale(0.695)"'), `filter="${strokes}"`),
      `clip-path="${view}"`,
    ),
    raised(canvas, path(frame, `fill="${metal(canvas, 'gold')}" fill-rule="evenodd"`), {
      height: 18,
      shine: 0.6,
    }),
    path('M-596 -436H596V436H-596Z', 'fill="none" stroke="#6a4210" stroke-width="7" opacity="0.6"'),
  ].join('')
}

/** Something large that stands outside, in front of the sea. */
export function onQuay(time: Sky, exhibit: Exhibit, scale: number) {
  // The layers meet or overlap: the hills reach 670 and the water starts at 660. The exhibit's
  // point (0, 0) is at y 1050 on the paving, and its shadow widens with scale, from 439 at 1 to
  // 481 at 1.1.
  const canvas = new Canvas()
  return canvas.svg(
    [
      sky(canvas, time, 660, 9),
      hills(canvas, time === 'evening' ? '#77709a' : '#8a98a6', 610, 670, 13, 30),
      water(canvas, time === 'evening' ? '#5f6f95' : '#5f7f8c', 660, 830),
      paving(canvas, '#c0b29c', 830),
      spot(canvas, 880, 1056, 420 * scale + 19, 53, '#120d18', 0.45),
      group(exhibit(canvas), `transform="translate(800 1050) scale(${scale})"`),
      vignette(canvas),
    ].join(''),
  )
}

export function wreathInCase(canvas: Canvas) {
  // The case follows the wreath because its faint glass has to lie in front.
  return [
    path('M-16 0H16L10 -300H-10ZM-120 0H120L90 -26H-90Z', `fill="${metal(canvas, 'iron')}"`),
    group(wreath(canvas), 'transform="translate(0 -420) scale(0.72 0.62)"'),
    path(
      'M-380 14V-760H380V14Z',
      'fill="#dff0f5" fill-opacity="0.08" stroke="#f2fbff" stroke-opacity="0.55" stroke-width="5"',
    ),
    path('M-380 -400L-120 -760H40L-380 -180Z', 'fill="#ffffff" opacity="0.12"'),
    path('M380 -200L160 14H240L380 -110Z', 'fill="#ffffff" opacity="0.1"'),
  ].join('')
}
