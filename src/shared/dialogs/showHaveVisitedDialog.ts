import { S } from '../../localization/S'
import { showNotice } from './showNotice'

/** Explains the mark of exhibits that the visitor has seen before. */
export const showHaveVisitedDialog = () => showNotice(() => S.haveVisitedExhibit)
