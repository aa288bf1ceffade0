namespace ContentBuilder.Figures.Heroes;

/// <summary>Hair over the forehead.</summary>
internal enum Cut { Tousled, Swept, Fringe, Flame, Slick, Curly, Parted, Bowl, Spiky, Waves, Drips, None }
