namespace ContentBuilder.Figures.Monsters;

/// <summary>A monster's mouth at rest.</summary>
internal enum Jaw { Grin, Fang, Frown, Buck, Small, Wave, Slot, Smile, Beak, Bill }
