namespace ContentBuilder.Illustrations.People;

/// <summary>Small: a shadow and a spark. Snub: round, turned up. Straight: with a bridge.</summary>
internal enum Nose { Small, Snub, Straight }
