import type { ReactNode } from 'react'
import { screen } from '../../navigation/screen'
import { RateAppInitWidgetState } from './RateAppInitWidgetState'

/** Stands around the museum list, and in time asks a visitor who keeps coming back to rate the app. */
export const RateAppInitWidget = screen<RateAppInitWidgetState, { children: ReactNode }>(
  RateAppInitWidgetState,
  ({ props }) => props.children,
)
