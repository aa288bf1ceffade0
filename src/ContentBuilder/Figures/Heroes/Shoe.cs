namespace ContentBuilder.Figures.Heroes;

/// <summary>What covers a foot.</summary>
internal enum Shoe { Boot, Slipper, Plate, Welly, Bare, Bunny }
