namespace ContentBuilder.Figures.Heroes;

/// <summary>The light that an awakened hero wears on the back.</summary>
internal enum Glory { None, Wings, Sun, Petals, Stars }
