/**
 * Finds exports that no other file uses, tests aside. Those that wait for their screen stand at the
 * end of their file, below a line that says so.
 */
import { relative } from 'node:path';

import ts from 'typescript';

const WAITING = '// No screen calls what follows yet.';

const { config } = ts.readConfigFile('tsconfig.json', ts.sys.readFile);
const { fileNames, options } = ts.parseJsonConfigFileContent(config, ts.sys, process.cwd());
const program = ts.createProgram(fileNames, options);
const checker = program.getTypeChecker();
const files = program.getSourceFiles().filter(({ fileName }) => !/node_modules/.test(fileName));

const isTest = ({ fileName }: ts.SourceFile) =>
  /\.test\.tsx?$|\/(testing|e2e)\/|\/testClient/.test(fileName);
const used = new Set<ts.Symbol>();
for (const file of files) if (!isTest(file)) noteUses(file);

const misplaced = files.filter(isChecked).flatMap(findMisplaced);
for (const one of misplaced) console.log(one);
process.exit(misplaced.length ? 1 : 0);

/** The browser's twin of a file has the same exports. */
function isChecked(file: ts.SourceFile) {
  const { fileName } = file;
  return (
    /\/(src|local-backend)\//.test(fileName) && !/\.(web|d)\.ts/.test(fileName) && !isTest(file)
  );
}

function noteUses(node: ts.Node) {
  if (ts.isIdentifier(node)) {
    const symbol = checker.getSymbolAtLocation(node);
    const isAlias = !!symbol && (symbol.flags & ts.SymbolFlags.Alias) > 0;
    const meant = isAlias ? checker.getAliasedSymbol(symbol) : symbol;
    // A declaration names itself.
    const isUse = !meant?.declarations?.some((one) => ts.getNameOfDeclaration(one) === node);
    if (meant && isUse) used.add(meant);
  }
  // Whoever loads a file later can use all of it.
  if (ts.isCallExpression(node) && node.expression.kind === ts.SyntaxKind.ImportKeyword) {
    const file = checker.getSymbolAtLocation(node.arguments[0]!);
    file?.exports?.forEach((symbol) => used.add(symbol));
  }
  ts.forEachChild(node, noteUses);
}

function findMisplaced(file: ts.SourceFile) {
  const exported = checker.getSymbolAtLocation(file)?.exports?.values() ?? [];
  const waiting = file.text.indexOf(WAITING);
  return [...exported].flatMap((symbol) => {
    if (symbol.flags & ts.SymbolFlags.Alias) return [];
    const start = symbol.declarations?.[0]?.getStart() ?? 0;
    const isWaiting = waiting >= 0 && start > waiting;
    if (used.has(symbol) !== isWaiting) return [];
    const { line } = file.getLineAndCharacterOfPosition(start);
    const reason = isWaiting ? 'is used, but stands below what waits' : 'is used by nothing';
    return `${relative('.', file.fileName)}:${line + 1}: ${symbol.name} ${reason}`;
  });
}
