using QvValues;

namespace QvEngine.Animation.Skeletons;

/// <summary>A colour that goes back to its neutral value after a while, at once or bit by bit.</summary>
internal struct ColorFlash
{
    private const float Shortest = 0.01f;

    private readonly Color _neutral;
    private Color _color;
    private float _seconds;
    private float _left;
    private bool _fades;

    public ColorFlash(Color neutral) => _neutral = Value = neutral;

    public Color Value { get; private set; }

    public readonly bool IsNeutral => Value == _neutral;

    /// <param name="color">What it shows now.</param>
    /// <param name="seconds">0, or too short to be seen: the colour stays.</param>
    /// <param name="fades">Whether it goes back bit by bit.</param>
    public void Set(Color color, float seconds, bool fades) => (Value, _color, _seconds, _left, _fades) = (color, color, seconds, seconds < Shortest ? 0 : seconds, fades);

    public void Advance(float delta)
    {
        if (_left <= 0) return;
        _left -= delta;
        if (_left <= 0) Value = _neutral;
        else if (_fades) Value = Color.Lerp(_neutral, _color, _left / _seconds);
    }
}
