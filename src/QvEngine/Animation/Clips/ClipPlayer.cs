namespace QvEngine.Animation.Clips;

/// <summary>Plays clips on its object and those below, one at a time.</summary>
public sealed class ClipPlayer : Component
{
    private readonly List<ClipState> _states = [];
    private ClipState? _current;
    private bool _isPlaying;

    /// <summary>A clip that does not loop came to its end.</summary>
    public event Action<ClipState>? Finished;

    /// <summary>The clips that it can play. The first one is the default.</summary>
    public Clip[] Clips
    {
        get => [.. _states.Select(static state => state.Clip)];
        set
        {
            _states.Clear();
            foreach (var clip in value) Add(clip);
        }
    }

    /// <summary>The name of the clip that plays when nothing else is said.</summary>
    public string Default { get; set; } = "";

    /// <summary>Whether the default clip plays each time the object is shown.</summary>
    public bool PlaysOnShow { get; set; } = true;

    /// <summary>Speed of all clips.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The clip that plays or played last.</summary>
    public ClipState? Current => _current;

    /// <summary>Adds a clip. One of the same name makes room for it. A gap in a list of clips is left out.</summary>
    public void Add(Clip? clip)
    {
        if (clip is null) return;
        _states.RemoveAll(state => state.Name == clip.Name);
        _states.Add(new ClipState(this, clip));
    }

    /// <summary>The clip with its length, speed and events, or null. Without a name the default one.</summary>
    public ClipState? Find(string? name = null)
    {
        if (name is null && Default.Length == 0) return _states.Count > 0 ? _states[0] : null;
        name ??= Default;
        foreach (var state in _states)
            if (state.Name == name) return state;
        return null;
    }

    /// <summary>Plays a clip from its beginning, which is to be seen at once. Null and a line in the log: there is no such clip.</summary>
    /// <param name="name">Without a name the default one.</param>
    public ClipState? Play(string? name = null)
    {
        if (Find(name) is not { } state)
        {
            Resources.Expect<ClipState>($"clip {name ?? Default} of {GameObject.Name}", null);
            return null;
        }

        (_current, _isPlaying) = (state, true);
        state.Time = state.Speed < 0 ? state.Length : 0;
        Sample();
        return state;
    }

    /// <summary>Whether this clip plays, or any if none is named.</summary>
    public bool IsPlaying(string? name = null) => _isPlaying && IsShown && (name is null || _current!.Name == name);

    /// <summary>Stops and leaves everything as it is.</summary>
    public void Stop() => _isPlaying = false;

    /// <summary>Goes back to the beginning of the current clip, or shows that of the default one.</summary>
    public void Rewind() => JumpTo(0);

    /// <summary>Shows the end of the current clip, or of the default one. What it would call on the way is left out.</summary>
    public void JumpToEnd() => JumpTo(float.MaxValue);

    /// <summary>Shows the state of the moment now and not only at the end of the frame.</summary>
    public void Sample() => _current?.Binding.Show(_current.RoundTime);

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        if (PlaysOnShow && _states.Count > 0) Play();
    }

    /// <inheritdoc />
    protected internal override void OnHidden() => _isPlaying = false;

    internal override void Animate()
    {
        if (!_isPlaying || _current is not { } state) return;
        float delta = Time.Delta * Speed * state.Speed;
        double before = state.Time;
        state.Time = before + delta;
        bool isOver = state.Wrap == ClipWrap.Once && (delta < 0 ? state.Time <= Time.Tolerance : state.Time >= state.Length - Time.Tolerance);
        if (isOver) state.Time = delta < 0 ? 0 : state.Length;
        Sample();
        CallEvents(state, before, state.Time);

        // An event may have put another clip in its place.
        if (!isOver || !ReferenceEquals(_current, state) || state.Time != (delta < 0 ? 0 : state.Length)) return;
        _isPlaying = false;
        Finished?.Invoke(state);
    }

    private void JumpTo(float time)
    {
        if ((_current ?? Find()) is not { } state) return;
        _current = state;
        state.Time = MathF.Min(time, state.Length);
        Sample();
    }

    /// <summary>An event at the very start belongs to the first step, one at the end to the last. On the way back nothing is called.</summary>
    private void CallEvents(ClipState state, double from, double to)
    {
        if (state.Clip.Events.Count == 0 || to <= from) return;
        if (from > 0) from += Time.Tolerance;
        to += Time.Tolerance;
        int round = state.Wrap == ClipWrap.Once || state.Length <= 0 ? 0 : (int)(from / state.Length);
        for (double start = (double)round * state.Length; start <= to; start += state.Length)
        {
            for (int i = 0; i < state.Clip.Events.Count; i++)
            {
                var happening = state.Clip.Events[i];
                double at = start + happening.Time;
                if ((at > from || (at == 0 && from == 0)) && at <= to && _isPlaying) GameObject.Send(happening.Method, happening.Argument, happening.Reach);
            }

            if (state.Wrap == ClipWrap.Once || state.Length <= 0) break;
        }
    }
}
