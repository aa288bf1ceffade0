using QvEngine.Drawing;

namespace Showings.Practice;

/// <summary>One key of the chooser. Its name is the one by which a rehearsal taps it.</summary>
public sealed record PracticeChoice(string Name, string Title, Sprite? Icon, Action Choose);
