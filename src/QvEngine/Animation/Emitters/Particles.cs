using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Animation.Emitters;

/// <summary>
/// An emitter of small pictures that fly, turn and fade by themselves. They are drawn at the object's place in the tree and share
/// the batch of all other sprites of their atlas. An effect of several kinds of particles is several objects below each other.
/// The first particles come with the first step after <see cref="Play"/>, so whoever shows an effect can still place and colour it.
/// </summary>
public sealed partial class Particles : Graphic
{
    private const int FirstRoom = 8;

    private Particle[] _particles = [];
    private int _count;
    private int _born;
    private bool _isRunning;
    private bool _isFresh;
    private bool _isBurstDue;
    private float _time;
    private float _owed;
    private float _moved;
    private Vector2 _lastPlace;

    /// <summary>The living particles, oldest first, to read and to change.</summary>
    public Span<Particle> Live => _particles.AsSpan(0, _count);

    /// <summary>It still emits, or some of its particles still live.</summary>
    public bool IsPlaying => _isRunning || _count > 0;

    public bool IsPaused { get; private set; }

    /// <summary>Starts from the beginning; living particles live on. One that was paused only goes on.</summary>
    public void Play(bool withChildren = true) => Tell(static emitter => emitter.Start(), withChildren);

    /// <summary>Emits no more; living particles live on.</summary>
    public void Stop(bool withChildren = true) => Tell(static emitter => (emitter._isRunning, emitter.IsPaused) = (false, false), withChildren);

    /// <summary>Freezes all particles where they are until the next <see cref="Play"/>.</summary>
    public void Pause(bool withChildren = true) => Tell(static emitter => emitter.IsPaused = true, withChildren);

    /// <summary>Removes all living particles.</summary>
    public void Clear(bool withChildren = true) => Tell(static emitter => emitter._count = 0, withChildren);

    /// <summary>So many particles are born now, whether it plays or not.</summary>
    public void Emit(int count) => Emit(count, Vector2.Zero);

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        if (PlaysOnShow) Start();
    }

    /// <inheritdoc />
    protected internal override void OnHidden() => (_count, _isRunning, IsPaused) = (0, false, false);

    internal override void Animate()
    {
        if (IsPaused || !IsPlaying || Time.Delta <= 0) return;
        if (_isFresh) Begin();
        Step(Time.Delta);
    }

    private static void TellBelow(GameObject parent, Action<Particles> order)
    {
        foreach (var child in parent.Children)
        {
            // A sub-emitter waits for its particles' ends; started with the rest, it would burst at its own place.
            if (child.Graphic is Particles emitter && !emitter.IsSubEmitter()) order(emitter);
            TellBelow(child, order);
        }
    }

    private void Tell(Action<Particles> order, bool withChildren)
    {
        order(this);
        if (withChildren) TellBelow(GameObject, order);
    }

    private bool IsSubEmitter() => GameObject.Parent is { Graphic: Particles above } && ReferenceEquals(above.SubEmitter, this);

    private void Start()
    {
        bool goesOn = IsPaused && IsPlaying;
        IsPaused = false;
        if (goesOn) return;
        (_isRunning, _isFresh, _isBurstDue) = (true, true, true);
        (_time, _owed, _moved) = (-Delay, 0, 0);
    }

    private void Begin()
    {
        _isFresh = false;
        _lastPlace = Transform.Position;
        if (!Loops || !Prewarms) return;
        _time = 0;
        for (float warmed = 0; warmed < Life.Max; warmed += Time.Step) Step(Time.Step);
    }

    private void Step(float delta)
    {
        if (_count > 0) Move(delta);
        if (_isRunning) RunEmission(delta);
        RememberWays();
    }

    private void Move(float delta)
    {
        var pull = Gravity == 0 ? Vector2.Zero : Down() * (Gravity * delta);
        float keeps = MathF.Exp(-Drag * delta);
        var swirl = Swirl == 0 ? Matrix3x2.Identity : Matrix3x2.CreateRotation(float.DegreesToRadians(Swirl * delta), StaysBehind ? Transform.Position : default);
        int alive = 0;
        for (int i = 0; i < _count; i++)
        {
            var particle = _particles[i];
            particle.Remaining -= delta;
            if (particle.Remaining <= Time.Tolerance)
            {
                BurstBelow(particle.Position);
                continue;
            }

            particle.Velocity = Vector2.TransformNormal((particle.Velocity * keeps) + pull, swirl);
            particle.Position = Vector2.Transform(particle.Position, swirl) + (particle.Velocity * delta);
            particle.Rotation += particle.Spin * delta;

            // The order is kept: particles that overlap would flicker if they changed places.
            if (alive != i && i < _ways.Length) _ways[alive] = _ways[i];
            _particles[alive++] = particle;
        }

        _count = alive;
    }

    /// <summary>One of the object's own units towards the foot of the screen, in the space of the particles.</summary>
    private Vector2 Down()
    {
        var world = Transform.WorldMatrix;
        if (StaysBehind) return new Vector2(0, -Ribbon.ScaleOf(world));
        return Matrix3x2.Invert(world, out var inverse) ? Vector2.TransformNormal(new Vector2(0, -Ribbon.ScaleOf(world)), inverse) : Vector2.Zero;
    }

    private void BurstBelow(Vector2 place)
    {
        if (SubEmitter == null || ReferenceEquals(SubEmitter, this) || !SubEmitter.IsShown) return;
        SubEmitter.Emit(SubEmitter.BurstCount(), SubEmitter.Transform.ToLocal(StaysBehind ? place : Transform.ToWorld(place)));
    }

    private int BurstCount() => Chance.Range((int)Burst.Min, (int)Burst.Max + 1);

    private void RunEmission(float delta)
    {
        if (Spacing > 0) EmitAlongWay();
        float before = _time;
        _time += delta;
        if (_time <= Time.Tolerance) return;
        if (_isBurstDue && Emits) Emit(BurstCount());
        _isBurstDue = false;

        _owed += Emits ? Rate * (MathF.Min(_time, Loops ? _time : Duration) - MathF.Max(before, 0)) : 0;
        for (; _owed >= 1 - Time.Tolerance; _owed--) Emit(1);

        if (_time < Duration - Time.Tolerance) return;
        _isRunning = _isBurstDue = Loops;
        _time = Duration > delta ? _time - Duration : 0;
    }

    /// <summary>Spreads the particles over the way of this step, so that a quick object leaves no gaps.</summary>
    private void EmitAlongWay()
    {
        var from = Transform.ToLocal(_lastPlace);
        _lastPlace = Transform.Position;
        float length = from.Length();
        if (!Emits || _time < 0 || length == 0) return;
        for (_moved += length; _moved >= Spacing && _count < MaxCount;)
        {
            _moved -= Spacing;
            Emit(1, from * (_moved / length));
        }

        _moved %= Spacing;
    }

    private void Emit(int count, Vector2 origin)
    {
        count = Math.Min(count, MaxCount - _count);
        if (count <= 0) return;
        MakeRoom(_count + count);
        var world = StaysBehind ? Transform.WorldMatrix : Matrix3x2.Identity;
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(float.Lerp(Direction.Min, Direction.Max, (i + Chance.Next()) / count)));
            var direction = new Vector2(cos, sin);
            var place = origin + (direction * Radius.Pick()) + (Area * new Vector2(Chance.Next() - 0.5f, Chance.Next() - 0.5f));
            float life = Life.Pick();
            if (_count < _ways.Length) _ways[_count].Forget();
            _particles[_count++] = new Particle
            {
                Position = Vector2.Transform(place, world),
                Velocity = Vector2.TransformNormal(direction * Speed.Pick(), world),
                Life = life,
                Remaining = life,
                Size = StartSize.Pick(),
                Rotation = StartRotation.Pick(),
                Spin = Spin.Pick(),
                Color = Colors.Length == 0 ? StartColor : StartColor * Colors[_born % Colors.Length],
                Seed = Chance.Range(0, 1 << 16),
            };
            _born = (_born + 1) & int.MaxValue;
        }
    }

    /// <summary>The largest burst has room from the first one on, so that an effect that is used again never grows.</summary>
    private void MakeRoom(int count)
    {
        if (count <= _particles.Length) return;
        int expected = (int)(Burst.Max + (Rate * Life.Max)) + 1;
        Array.Resize(ref _particles, Math.Min(MaxCount, Math.Max(Math.Max(count, expected), Math.Max(FirstRoom, _particles.Length * 2))));
    }
}
