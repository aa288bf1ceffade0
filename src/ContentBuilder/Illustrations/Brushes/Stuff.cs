namespace ContentBuilder.Illustrations.Brushes;

/// <summary>What a piece is made of.</summary>
internal enum Stuff { Cloth, Metal, Skin, Glow }
