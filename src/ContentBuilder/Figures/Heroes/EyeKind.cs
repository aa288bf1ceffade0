namespace ContentBuilder.Figures.Heroes;

/// <summary>The shape of the eyes.</summary>
internal enum EyeKind { Round, Wide, Tall, Sharp, Kind, Bead, Lamp }
