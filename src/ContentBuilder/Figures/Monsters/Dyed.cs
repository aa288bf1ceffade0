namespace ContentBuilder.Figures.Monsters;

/// <summary>Which of a monster's two colours tells its element.</summary>
internal enum Dyed { Skin, Accent, Both }
