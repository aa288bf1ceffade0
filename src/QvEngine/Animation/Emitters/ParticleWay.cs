using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace QvEngine.Animation.Emitters;

/// <summary>The places on the screen that a particle had in its last steps, oldest first.</summary>
internal struct ParticleWay
{
    private const int Steps = 10;

    private Places _places;
    private int _count;

    [UnscopedRef]
    public readonly ReadOnlySpan<Vector2> Points => _places[.._count];

    public void Add(Vector2 place)
    {
        if (_count == Steps) _places[1..].CopyTo(_places);
        else _count++;
        _places[_count - 1] = place;
    }

    public void Forget() => _count = 0;

    [InlineArray(Steps)]
    private struct Places
    {
        private Vector2 _first;
    }
}
