import { screen } from '../../navigation/screen'
import { TitleBar } from '../../shared/TitleBar'
import { HtmlText } from '../../shared/texts/HtmlText'
import { ExhibitShowState } from './ExhibitShowState'

/** An exhibit's name and text. */
export const ExhibitShow = screen(ExhibitShowState, ({ state: { exhibit } }) => (
  <>
    <TitleBar title={exhibit.name} />
    <HtmlText html={exhibit.description} language={exhibit.selection.language} />
  </>
))
