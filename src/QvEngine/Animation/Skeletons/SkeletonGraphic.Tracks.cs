namespace QvEngine.Animation.Skeletons;

/// <summary>Playing animations: one on each numbered track, higher tracks over lower ones.</summary>
public sealed partial class SkeletonGraphic
{
    private readonly List<TrackEntry?> _tracks = [];

    /// <summary>An animation came to the time of one of its events.</summary>
    public event Action<TrackEntry, SkeletonEvent>? Happened;

    /// <summary>Speed of all its animations.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>A frozen figure keeps its pose and its place in all animations.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>How long the change from one animation to the next takes, unless its entry says otherwise.</summary>
    public float MixSeconds { get; set; } = 0.1f;

    /// <summary>Whether the figure has this animation.</summary>
    public bool HasAnimation(string animation) => _built?.Find(animation) is not null;

    /// <summary>What plays on a track, or null.</summary>
    public TrackEntry? Current(int track = 0) => track < _tracks.Count ? _tracks[track] : null;

    /// <summary>
    /// Plays an animation from its beginning in place of what was on the track. One that the figure does not have is left out with a line in
    /// the log; <paramref name="done"/> is then called at once, so that nobody waits for it.
    /// </summary>
    /// <param name="animation">Its name.</param>
    /// <param name="loops">Whether it begins anew at its end.</param>
    /// <param name="track">The lowest one is 0.</param>
    /// <param name="done">Called when it is complete, but not when something else takes its place before.</param>
    public TrackEntry? Play(string animation, bool loops = true, int track = 0, Action? done = null)
    {
        if (Expect(animation) is not { } found)
        {
            done?.Invoke();
            return null;
        }

        var entry = new TrackEntry(this, track, found, loops);
        if (done is not null) entry.Completed += _ => done();
        Put(entry);
        return entry;
    }

    /// <summary>Plays an animation after the current one, which finishes its round before. With nothing on the track it plays at once.</summary>
    /// <param name="animation">Its name.</param>
    /// <param name="loops">Whether it begins anew at its end.</param>
    /// <param name="track">The lowest one is 0.</param>
    /// <param name="delay">Seconds to wait after the end of the one before.</param>
    public TrackEntry? Queue(string animation, bool loops = true, int track = 0, float delay = 0) =>
        Expect(animation) is { } found ? Append(new TrackEntry(this, track, found, loops), delay) : null;

    /// <summary>Lets what is on a track fade out.</summary>
    public void FadeOut(int track, float seconds)
    {
        if (Current(track) != null) Put(new TrackEntry(this, track, null, false) { MixSeconds = seconds });
    }

    /// <summary>The same after the current animation has finished its round.</summary>
    public void QueueFadeOut(int track, float seconds, float delay = 0) => Append(new TrackEntry(this, track, null, false) { MixSeconds = seconds }, delay);

    /// <summary>Takes everything off a track at once.</summary>
    public void ClearTrack(int track)
    {
        if (Current(track) is not { } gone) return;
        _tracks[track] = null;
        _isPosed = false;
        gone.End();
    }

    /// <summary>Puts the figure at rest.</summary>
    public void ClearTracks()
    {
        for (int i = 0; i < _tracks.Count; i++) ClearTrack(i);
    }

    internal void Report(TrackEntry entry, SkeletonEvent happening) => Happened?.Invoke(entry, happening);

    internal override void Animate()
    {
        if (_built is null) return;
        float delta = Time.Delta;
        _dark.Advance(delta);
        if (IsFrozen) return;
        delta *= TimeScale;
        if (delta == 0) return;
        for (int i = 0; i < _tracks.Count; i++)
        {
            if (_tracks[i] is not { } entry) continue;
            _isPosed = false;
            AdvanceMix(entry, delta);
            entry.Advance(delta);
            if (!ReferenceEquals(_tracks[i], entry)) continue;
            if (entry.Next is { } next && entry.Time >= entry.NextAt - Time.Tolerance)
            {
                next.Time = Math.Max(0, entry.Time - entry.NextAt);
                Put(next);
            }
            else if (entry.Animation is null && entry.From is null && entry.Next is null)
            {
                ClearTrack(i);
            }
        }
    }

    private static void AdvanceMix(TrackEntry entry, float delta)
    {
        for (var older = entry; older is not null; older = older.From)
        {
            older.MixTime += delta;
            if (older.Mix >= 1) older.From = null;
            if (!ReferenceEquals(older, entry)) older.Time += delta * older.TimeScale;
        }
    }

    private SkeletonAnimation? Expect(string animation) =>
        _built is null ? null : Resources.Expect($"skeleton/{_built.Name}/{animation}", _built.Find(animation));

    private void Put(TrackEntry entry)
    {
        while (_tracks.Count <= entry.Track) _tracks.Add(null);
        var before = _tracks[entry.Track];

        // On a higher track something comes bit by bit even where nothing was, because the lower tracks are seen there.
        entry.From = before ?? (entry.Track > 0 ? new TrackEntry(this, entry.Track, null, false) : null);
        _tracks[entry.Track] = entry;
        _isPosed = false;
        before?.End();
    }

    private TrackEntry Append(TrackEntry entry, float delay)
    {
        if (Current(entry.Track) is not { } last)
        {
            Put(entry);
            return entry;
        }

        while (last.Next is { } next) last = next;
        last.Next = entry;
        last.NextAt = delay + (last.Loops && last.Length > 0 ? Math.Max(1, Math.Ceiling(last.Time / last.Length)) * last.Length : last.Length);
        return entry;
    }
}
