namespace ContentBuilder.Figures;

internal enum Cut { Tousled, Swept, Fringe, Flame, Slick, Curly, None }
