namespace QvEngine.Input;

/// <summary>Taps where the pointer is, inside the call, for whoever needs a tap that the player has not made.</summary>
public static class MouseEventSimulator
{
    public static void InvokeMouseEvent()
    {
        var touch = new Touch { Start = InputState.Pointer, Position = InputState.Pointer, IsDown = true, Began = true, Since = Time.UnscaledNow };
        TouchDispatcher.Down(touch);
        (touch.IsDown, touch.Ended) = (false, true);
        TouchDispatcher.Up(touch);
    }
}
