namespace QvEngine.Input;

/// <summary>The keys that the game knows. What the player writes comes as text, not as keys.</summary>
public enum Key
{
    /// <summary>Any key without a meaning of its own.</summary>
    Other,
    Back,
    Enter,
    Backspace,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,
    Tab,
    LeftShift,
    RightShift,
    Control,
    Alt,
    A,
    C,
    L,
    N,
    P,
    V,
    X,
}
