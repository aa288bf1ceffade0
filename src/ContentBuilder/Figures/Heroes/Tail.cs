namespace ContentBuilder.Figures.Heroes;

/// <summary>Hair behind the head.</summary>
internal enum Tail { Short, Long, Pony, Twin, Buns, Bob, Braid, Braids, Mane, Puff, Afro, Flow, None }
