namespace ContentBuilder.Figures;

internal enum Tail { Short, Long, Pony, Twin, Buns, Bob, Braid, None }
