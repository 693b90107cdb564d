import './src/app/graphql/operations';
