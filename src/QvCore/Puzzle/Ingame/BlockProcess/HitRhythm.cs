namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>The times of hits that follow each other faster and faster.</summary>
internal struct HitRhythm(float interval, float acceleration)
{
    private float _interval = interval;

    public float Elapsed { get; private set; }

    public void Advance()
    {
        Elapsed += _interval;
        _interval = Math.Max(0, _interval - acceleration);
    }
}
