import { S } from '../../localization/S'
import { showNotice } from '../dialogs/showNotice'

/** Explains the mark of exhibits that the visitor has seen before. */
export const showHaveVisitedDialog = () => showNotice(() => S.haveVisitedExhibit)
