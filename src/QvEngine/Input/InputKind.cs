namespace QvEngine.Input;

/// <summary>What can happen on the player's side.</summary>
internal enum InputKind
{
    TouchDown,
    TouchMove,
    TouchUp,
    TouchCancel,
    Wheel,
    WheelSideways,
    KeyDown,
    KeyUp,
    Text,
    Composition,
}
