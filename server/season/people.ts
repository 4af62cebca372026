/*
 * Makes up names for players from fixed lists of words. `createNames` returns a generator that
 * draws a first name and the two halves of a surname from the given random source, and draws again
 * if it has already given out that full name.
 */
import type { Random } from './random'

const FIRST_NAMES = `
  Abram Aldo Amari Anders Ansel Arlo Asa Auden Axel Bastian Beck Benno Boone Bram Brody Caspian
  Cato Cedric Corbin Cormac Cyrus Dario Darius Davor Delano Dorian Edison Eero Elio Emeka Enzo
  Ezra Fabian Fenton Fletcher Florian Gideon Griffin Hakeem Harlan Hollis Idris Ilan Ivo Jabari
  Jarek Jonah Jorah Kaleo Kellan Kenji Kofi Lachlan Lazlo Leander Lennox Linus Lorcan Luca Magnus
  Malik Marlon Mateo Milan Milo Nasir Nico Niko Noam Obi Odin Omari Orson Oscar Otis Pascal Percy
  Quincy Rafael Ramiro Reuben Rhys Roland Ronan Rufus Samson Silas Soren Stellan Tadeo Tariq Teo
  Thaddeus Tobias Tomas Uri Vance Viktor Wendell Wilder Xander Yannick Yusuf Zane Zeke`
  .trim()
  .split(/\s+/)

/**
 * Joined to an ending without any change, so beginnings are capitalized and endings are lower
 * case: "Calder" and "wick" give "Calderwick".
 */
const SURNAME_BEGINNINGS = `
  Adel Ambro Bala Barro Bexel Calder Caran Corvan Dalla Dever Draven Elder Ember Farra Fenno
  Galla Garro Halder Harra Hollo Iven Jarro Jessa Kalla Karo Kessel Lanno Larro Lenno Malla Marro
  Mendo Nallo Nerro Novan Okara Orlan Ossa Palla Pello Quarra Ravan Renno Rossel Salla Sellan
  Tamba Tarro Tolla Umber Valla Verro Vossen Walla Wenno Yarro Zalla Zemba`
  .trim()
  .split(/\s+/)

const SURNAME_ENDINGS = `
  by croft dane dell dine fell ford gate kin lund mere moor more nell nor quist ridge shaw side
  stead tane thorpe vane ville wick worth`
  .trim()
  .split(/\s+/)

export interface Name {
  readonly firstName: string
  readonly lastName: string
}

export const nameOf = ({ firstName, lastName }: Name) => `${firstName} ${lastName}`

/** Such as "O. Larrostead". */
export const shortNameOf = ({ firstName, lastName }: Name) => `${firstName.charAt(0)}. ${lastName}`

/** Surnames are composed of parts, so that no player has a real athlete's name. */
export const createNames = (random: Random) => {
  // Belongs to one generator, so names are unique only among those from the same `createNames`
  // call.
  const taken = new Set<string>()

  return (): Name => {
    // Ends only when an unused name turns up, so callers must need far fewer names than the lists
    // can form.
    for (;;) {
      const name = {
        firstName: random.pick(FIRST_NAMES),
        lastName: random.pick(SURNAME_BEGINNINGS) + random.pick(SURNAME_ENDINGS),
      }
      if (taken.has(nameOf(name))) continue
      taken.add(nameOf(name))
      return name
    }
  }
}
