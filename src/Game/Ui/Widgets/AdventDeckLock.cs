using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>Lies over a hero or helper who rests after a raid, with the time until they can fight again.</summary>
public sealed class AdventDeckLock : ContentViewBase
{
    [Bind] private Countdown _time;

    public void SetActive(bool active) => GameObject.SetActive(active);

    /// <param name="endTime">Unix milliseconds; 0 for somebody who does not rest.</param>
    public void UpdateView(long endTime, Action? done)
    {
        SetActive(endTime > 0);
        _time.Begin(endTime, () =>
        {
            SetActive(false);
            done?.Invoke();
        });
    }
}
