import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { DefinitionNode } from 'graphql';

const nameNode = (value: string) => ({ kind: 'Name', value });
const variableNode = (word: string) => ({ kind: 'Variable', name: nameNode(word.slice(1)) });

function typeNode(word: string): object {
  if (word.endsWith('!')) return { kind: 'NonNullType', type: typeNode(word.slice(0, -1)) };
  if (word.startsWith('[')) return { kind: 'ListType', type: typeNode(word.slice(1, -1)) };
  return { kind: 'NamedType', name: nameNode(word) };
}

/** Builds the tree of a document, whose words the code generator separates by one blank each. */
function readDefinitions(text: string) {
  const words = text.split(' ');
  let at = 0;
  const next = () => words[at++]!;

  /** The nodes between two brackets, if these come next. */
  function nodesBetween(open: string, close: string, readNode: (word: string) => object) {
    if (words[at] !== open) return undefined;
    at += 1;
    const nodes: object[] = [];
    while (words[at] !== close) nodes.push(readNode(next()));
    at += 1;
    return nodes;
  }

  const readVariable = (word: string) => ({
    kind: 'VariableDefinition',
    variable: variableNode(word.slice(0, -1)),
    type: typeNode(next()),
  });
  const readArgument = (word: string) => ({
    kind: 'Argument',
    name: nameNode(word.slice(0, -1)),
    value: variableNode(next()),
  });
  const readSelectionSet = () => {
    const selections = nodesBetween('{', '}', readSelection);
    return selections && { kind: 'SelectionSet', selections };
  };
  /** Reads "on" and the type after it. */
  const readTypeCondition = () => {
    at += 1;
    return typeNode(next());
  };

  function readSelection(word: string): object {
    if (word === '...') {
      return {
        kind: 'InlineFragment',
        typeCondition: readTypeCondition(),
        selectionSet: readSelectionSet(),
      };
    }
    if (word.startsWith('...')) return { kind: 'FragmentSpread', name: nameNode(word.slice(3)) };
    const alias = word.endsWith(':') ? nameNode(word.slice(0, -1)) : undefined;
    return {
      kind: 'Field',
      alias,
      name: nameNode(alias ? next() : word),
      arguments: nodesBetween('(', ')', readArgument),
      selectionSet: readSelectionSet(),
    };
  }

  const definitions: object[] = [];
  while (at < words.length) {
    const word = next();
    const name = nameNode(next());
    definitions.push(
      word === 'fragment'
        ? {
            kind: 'FragmentDefinition',
            name,
            typeCondition: readTypeCondition(),
            selectionSet: readSelectionSet(),
          }
        : {
            kind: 'OperationDefinition',
            operation: word,
            name,
            variableDefinitions: nodesBetween('(', ')', readVariable),
            selectionSet: readSelectionSet(),
          },
    );
  }
  return definitions as DefinitionNode[];
}

/** A document of the code generator. GraphQL's own parser would make each start of the app a tenth longer. */
export function operation<TData, TVariables extends OperationVariables>(text: string) {
  let definitions: DefinitionNode[] | undefined;
  return {
    kind: 'Document',
    loc: { source: { body: text } },
    // Read when first used: a screen's module has more documents than the screen asks for at once.
    get definitions() {
      return (definitions ??= readDefinitions(text));
    },
  } as unknown as TypedDocumentNode<TData, TVariables>;
}
