import { Fragment, type ReactNode } from 'react';
import { useLate, type Part } from '../hooks/useLate';

type Section = Part & {
  content: ReactNode;
  /** Shows nothing before its first answer, which would move its buttons. */
  isHiddenAtFirst?: true;
};

/** Sections of a screen. Each appears once those above it have their height. Late ones go below the others. */
export function Sections({ sections }: { sections: readonly Section[] }) {
  const { loading, late } = useLate(sections);
  const isLate = ({ name }: Section) => late.includes(name);
  const isLoading = ({ name }: Section) => loading.includes(name);
  const ordered = [...sections.filter((section) => !isLate(section)), ...sections.filter(isLate)];
  const first = ordered.findIndex(isLoading);
  const shown = first === -1 ? ordered : ordered.slice(0, first + 1);
  return shown.map((section) => (
    <Fragment key={section.name}>
      {!(section.isHiddenAtFirst && isLoading(section)) && section.content}
    </Fragment>
  ));
}
