/**
 * Converts angles between degrees and radians, without rounding or wrapping them.
 */
export const radians = (angle: number) => (angle * Math.PI) / 180

export const degrees = (angle: number) => (angle * 180) / Math.PI
