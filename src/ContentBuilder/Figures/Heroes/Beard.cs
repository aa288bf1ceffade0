namespace ContentBuilder.Figures.Heroes;

/// <summary>Hair round the mouth.</summary>
internal enum Beard { None, Full, Walrus, Tuft }
