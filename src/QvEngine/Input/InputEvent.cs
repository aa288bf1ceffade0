using System.Numerics;

namespace QvEngine.Input;

/// <summary>Something that the platform reported and that the next frame works in.</summary>
/// <param name="Kind">What happened.</param>
/// <param name="Number">The touch's id, the key, the caret's place in a composition, or the notches of the wheel.</param>
/// <param name="Position">Where on the screen.</param>
/// <param name="Text">What was written.</param>
internal readonly record struct InputEvent(InputKind Kind, float Number = 0, Vector2 Position = default, string Text = "");
