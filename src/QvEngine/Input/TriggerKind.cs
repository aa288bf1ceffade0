namespace QvEngine.Input;

/// <summary>What an entry of a <see cref="TouchTrigger"/> answers.</summary>
public enum TriggerKind
{
    Down,
    Up,
    Click,
    Enter,
    Exit,
    DragBegin,
    Drag,
    DragEnd,
}
