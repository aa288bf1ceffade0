using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>An effect that plays what its template says and ends after so many seconds.</summary>
public abstract class TimedEffect(float duration) : QvPuzzleUIEffect
{
    [Bind] private float _duration = duration;

    public float Duration
    {
        get => _duration;
        protected set => _duration = value;
    }

    protected override void Do_Update()
    {
        if (_duration < UpdateTime) DelayHide();
    }
}
