/* Generated from schema/ by `npm run generate`. */
import { request } from '#framework/net/RequestMsg';

/**
 * Represents the tournament's messages as classes with empty bodies. TypeScript takes the types of
 * the fields and of the reply from what request() returns for the literal name.
 */
export class RequestTournamentTopThree extends request('TournamentTopThree') {}
export class RequestTournamentSignUp extends request('TournamentSignUp') {}
export class RequestTournamentGroup extends request('TournamentGroup') {}
export class RequestTournamentWorship extends request('TournamentWorship') {}
export class RequestTournamentWager extends request('TournamentWager') {}
export class RequestTournamentTactics extends request('TournamentTactics') {}
