/*
 * Draws the title of a product question and splits its tags into a forced and an unforced list for
 * the layout that fits the window. The handler and the note's flag pass through untouched.
 */
import { useTranslation } from 'react-i18next';
import { useLayout } from '@components/kit/layout';
import { Title } from '@components/kit/text';
import type { TagAnswer } from '@core/questionnaire/answers';
import { sortByForced } from '@core/questionnaire/productTags';
import type { TagQuestion } from '@core/questionnaire/questionDefinition';
import { SelectionListDesktop } from './SelectionListDesktop';
import { SelectionListMobile } from './SelectionListMobile';
import { TitleWithInfo } from './TitleWithInfo';

interface TagSelectQuestionContentProps {
  question: TagQuestion;
  tags: readonly TagAnswer[];
  onValueChange: (values: string[]) => void;
  noProductKnowledgeSelected: boolean;
}

export function TagSelectQuestionContent({ question, tags, ...answer }: TagSelectQuestionContentProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const { id, questionInfo, help, forcedHelp, separeteForcedTags } = question;
  const title = t(question.question);
  // Both are needed. If the question does not set forced tags apart, they stay in the unforced
  // list, where sortByForced places them.
  const isApart = (tag: TagAnswer) => Boolean(separeteForcedTags && tag.forced);
  const SelectionList = isSmall ? SelectionListMobile : SelectionListDesktop;
  // filter makes a new array, so sorting it in place leaves the order of the given tags alone.
  return (
    <>
      {questionInfo ? <TitleWithInfo infoText={questionInfo}>{title}</TitleWithInfo> : <Title>{title}</Title>}
      <SelectionList
        {...answer}
        id={id}
        help={help}
        forcedHelp={forcedHelp ? t(forcedHelp) : ''}
        forcedTags={tags.filter(isApart)}
        unforcedTags={tags.filter((tag) => !isApart(tag)).sort(sortByForced)}
      />
    </>
  );
}
