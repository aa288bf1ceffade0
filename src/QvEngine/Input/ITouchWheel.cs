namespace QvEngine.Input;

/// <summary>Answers the mouse wheel over the object.</summary>
public interface ITouchWheel
{
    /// <param name="notches">Above 0 when the wheel turned upwards, away from the player.</param>
    void OnWheel(float notches);
}
