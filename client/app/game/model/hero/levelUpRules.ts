import type { CmdHeroLevelUp } from '#protobuf/messages';

/** A kind of book, what one of them teaches, and how many there are. */
export interface Book {
    readonly resId: number;
    readonly exp: number;
    readonly number: number;
}

/**
 * Books for one level: as few as possible, in the order of the list, which begins with the smallest. When they don't
 * reach, it takes all that helps.
 */
export function booksForLevel(books: readonly Book[], need: number): CmdHeroLevelUp[] {
    const [smallest] = books;
    if (!smallest) return [];
    if (need <= 0) return taken([books.find(({ number }) => number > 0) ?? smallest], () => 1);
    const counts = new Map<Book, number>();
    let units = Math.ceil(need / smallest.exp);
    for (const book of books.toReversed()) {
        const worth = Math.floor(book.exp / smallest.exp);
        const count = Math.min(Math.floor(units / worth), book.number);
        counts.set(book, count);
        units -= count * worth;
    }
    let left = need - books.reduce((sum, book) => sum + book.exp * counts.get(book)!, 0);
    for (const book of books) {
        for (; left > 0 && counts.get(book)! < book.number; left -= book.exp) counts.set(book, counts.get(book)! + 1);
    }
    return taken(books, (book) => counts.get(book)!);
}

/** Books for many levels, the smallest first. */
export function booksForLevels(books: readonly Book[], need: number): CmdHeroLevelUp[] {
    let left = need;
    return taken(books, ({ exp, number }) => {
        const count = Math.min(Math.max(Math.ceil(left / exp), 0), number);
        left -= count * exp;
        return count;
    });
}

const taken = (books: readonly Book[], count: (book: Book) => number): CmdHeroLevelUp[] =>
    books
        .map((book) => ({ itemResId: book.resId, itemNumber: Math.min(count(book), book.number) }))
        .filter(({ itemNumber }) => itemNumber > 0);
