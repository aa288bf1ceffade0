using QvEngine.Input;

namespace QvEngine.Tests.Input;

/// <summary>Writes down every touch that its object gets.</summary>
public sealed class Witness : Component, ITouchPress, ITouchClick, ITouchHover, ITouchHold
{
    public static List<string> Seen { get; } = [];

    public float HoldSeconds => 0.5f;

    public void OnTouchDown(Touch touch) => Note("down");

    public void OnTouchUp(Touch touch) => Note("up");

    public void OnTouchClick(Touch touch) => Note("click");

    public void OnTouchEnter(Touch touch) => Note("enter");

    public void OnTouchExit(Touch touch) => Note("exit");

    public void OnTouchHold(Touch touch) => Note("hold");

    private void Note(string what) => Seen.Add($"{GameObject.Name} {what}");
}
