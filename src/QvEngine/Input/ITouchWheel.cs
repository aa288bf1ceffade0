namespace QvEngine.Input;

/// <summary>Answers the mouse wheel over the object.</summary>
public interface ITouchWheel
{
    /// <param name="notches">Above 0 when the wheel turned upwards, away from the player, or to the left.</param>
    /// <param name="isSideways">Whether it was turned to a side, as two fingers on a touchpad can.</param>
    void OnWheel(float notches, bool isSideways);
}
