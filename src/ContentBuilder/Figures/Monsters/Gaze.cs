namespace ContentBuilder.Figures.Monsters;

/// <summary>How a monster looks at the world.</summary>
internal enum Gaze { Round, Angry, Sleepy, Glow, Bead }
