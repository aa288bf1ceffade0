namespace QvEngine.Input;

/// <summary>What can happen on the player's side.</summary>
internal enum InputKind
{
    TouchDown,
    TouchMove,
    TouchUp,
    TouchCancel,
    Wheel,
    KeyDown,
    KeyUp,
    Text,
    Composition,
}
