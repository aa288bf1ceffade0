using QvEngine.Drawing;

namespace QvEngine.Animation.Clips;

/// <summary>Shows one sprite after another on the image of the same object.</summary>
public sealed class SpriteFrames : Component
{
    private float _time;

    /// <summary>The last picture was shown for its time. Not for one that loops.</summary>
    public event Action? Finished;

    public Sprite[] Frames { get; set; } = [];

    public float FramesPerSecond { get; set; } = 12;

    public bool Loops { get; set; } = true;

    /// <summary>Whether it runs whatever the speed of the game is.</summary>
    public bool IsRealTime { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Plays from the first picture.</summary>
    public void Play()
    {
        (_time, IsPlaying) = (0, true);
        Show();
    }

    public void Stop() => IsPlaying = false;

    /// <inheritdoc />
    protected internal override void OnShown() => Play();

    internal override void Animate()
    {
        if (!IsPlaying || Frames.Length == 0) return;
        _time += (IsRealTime ? Time.UnscaledDelta : Time.Delta) * FramesPerSecond;
        if (_time >= Frames.Length - Time.Tolerance)
        {
            if (Loops)
            {
                _time %= Frames.Length;
            }
            else
            {
                IsPlaying = false;
                Finished?.Invoke();
                return;
            }
        }

        Show();
    }

    private void Show()
    {
        if (Frames.Length > 0 && GameObject.Graphic is Image image) image.Sprite = Frames[Math.Min((int)(_time + Time.Tolerance), Frames.Length - 1)];
    }
}
