/*
 * Builds one schema from the domains' schema files, attaches the resolvers and returns a function
 * that runs requests against it. Mistakes in the wiring throw while the API is created, before any
 * request. Each request is parsed and validated, then executed with a context that looks up the
 * login only when a resolver asks for it.
 */
import { readFileSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { buildASTSchema, execute, GraphQLError, isObjectType, parse, validate } from 'graphql';
import { sessions } from '../identity/sessions';
import type { GraphQLContext, Resolvers } from './service';
import type { World } from './world';

/** A GraphQL error with the API's code and details. */
export class ApiError extends GraphQLError {
  /**
   * Details are spread last, so a code among them would replace the code argument. Without either,
   * the extensions have no code.
   */
  constructor(message: string, code?: string, details: Record<string, unknown> = {}) {
    super(message, { extensions: { ...(code ? { code } : {}), ...details } });
  }
}

const folder = join(__dirname, '..');

/** Reads the `schema.graphql` of each domain. */
export function readSchema() {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  // Sorting makes the joined text independent of the order in which the file system lists the
  // folders.
  const texts = files
    .filter((file) => basename(file) === 'schema.graphql')
    .toSorted()
    .map((file) => readFileSync(join(folder, file), 'utf8'));
  return buildASTSchema(parse(texts.join('\n')));
}

export function createApi(resolvers: readonly Resolvers[]) {
  const schema = readSchema();
  for (const group of resolvers) {
    for (const [typeName, fields] of Object.entries(group)) {
      const type = schema.getType(typeName);
      if (!isObjectType(type)) throw new Error(`The schema has no object type "${typeName}"`);
      for (const [fieldName, resolve] of Object.entries(fields)) {
        const field = type.getFields()[fieldName];
        if (!field) throw new Error(`"${typeName}" has no field "${fieldName}"`);
        // The wrapper passes on three arguments, so resolvers do not get the info argument of
        // GraphQL.
        field.resolve = (parent, args, context: GraphQLContext) => resolve(parent, args, context);
      }
    }
  }

  // Each query and mutation needs a resolver. Other fields can be properties of the objects that these return.
  const unanswered = [schema.getQueryType(), schema.getMutationType()].flatMap((type) =>
    Object.values(type?.getFields() ?? {}).flatMap((field) =>
      field.resolve ? [] : [`${type}.${field.name}`],
    ),
  );
  // Names all missing resolvers at once instead of stopping at the first.
  if (unanswered.length > 0) throw new Error(`No resolver for ${unanswered.join(', ')}`);

  return async (world: World, request: Request, body: string) => {
    const { query, variables, operationName } = JSON.parse(body) as {
      query: string;
      variables?: Record<string, unknown>;
      operationName?: string;
    };
    const document = parse(query);
    const problems = validate(schema, document);
    // An invalid query returns its errors without running any resolver. A syntax error does not
    // get this far, as parse throws.
    if (problems.length > 0) return { errors: problems };
    const accessToken = () => {
      const found = sessions(world).accessTokenOf(request);
      if (!found) throw new ApiError('You are not logged in', 'UNAUTHENTICATED');
      return found;
    };
    const contextValue: GraphQLContext = {
      world,
      request,
      // A getter, so cbcGetRetailerCountNearestFive, which reads only the world, works without a
      // login. Where a resolver does read it, the error belongs to that field and not to the whole
      // request.
      get customer() {
        return accessToken().session.customer;
      },
      get session() {
        return accessToken();
      },
    };
    return execute({ schema, document, variableValues: variables, operationName, contextValue });
  };
}
