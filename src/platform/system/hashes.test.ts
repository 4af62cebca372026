/*
 * Compares the hash and Base64 functions with known results, including text beyond ASCII and the
 * URL-safe alphabet, which has "-" and "_" for "+" and "/".
 */
import { base64Decode, base64Encode } from './base64'
import { hmacSha1, md5, sha256 } from './hashes'

const FOX = 'The quick brown fox jumps over the lazy dog'

// The functions run while this table is built, so one that throws fails the whole file, not just
// its case.
test.each([
  ['MD5', md5(FOX), '9e107d9d372bb6826bd81d3542a419d6'],
  ['SHA-256', sha256('abc'), 'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad'],
  ['HMAC-SHA1', hmacSha1('key', FOX), '3nybhbi3iqa8ino29wqQcBydtNk='],
  ['Base64 of characters beyond ASCII', base64Encode('Käfer 🏈'), 'S8OkZmVyIPCfj4g='],
  ['decoding Base64', base64Decode('S8OkZmVyIPCfj4g='), 'Käfer 🏈'],
  ['decoding URL-safe Base64', base64Decode('Pz8_Pj4-'), '???>>>'],
])('%s gives the known result', (_name, result, known) => expect(result).toBe(known))
