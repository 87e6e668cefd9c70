import { ListBody, type ListBodyProps } from './ListBody'
import { SectionTitle, type SectionTitleProps } from './SectionTitle'

interface HomeSectionProps extends Omit<SectionTitleProps, 'children' | 'name'>, ListBodyProps {
  /** Replaces the subtitle. */
  aside?: SectionTitleProps['children']
}

/** A section of the home tab: a title with a list below it. */
export const HomeSection = ({ title, subtitle, aside, onSeeAll, ...body }: HomeSectionProps) => (
  <>
    <SectionTitle title={title} subtitle={subtitle} onSeeAll={onSeeAll} name={body.name}>
      {aside}
    </SectionTitle>
    <ListBody {...body} />
  </>
)
