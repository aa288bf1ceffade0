namespace QvEngine.Animation.Clips;

/// <summary>
/// States on top of the clips of the player on the same object: each clip is a state. A trigger leads to a state from wherever the machine
/// is, and a state may lead to another one at its end.
/// </summary>
public sealed class ClipMachine : Component
{
    private string? _asked;

    /// <summary>The state in which it begins each time it is shown. Without one it waits for a trigger.</summary>
    public string Start { get; set; } = "";

    /// <summary>Triggers with another name than their state, as "Open:panel_open". All states are triggers by their own names.</summary>
    public string[] Triggers { get; set; } = [];

    /// <summary>Which state follows at the end of which, as "Open:Idle".</summary>
    public string[] Follow { get; set; } = [];

    /// <summary>Seconds for the change from one state to the next.</summary>
    public float Glide { get; set; }

    /// <summary>The state of the moment, or nothing.</summary>
    public string State => Clip is { } clip ? clip.Name : "";

    /// <summary>How many rounds of the state have been played: at 1 its end is reached.</summary>
    public float NormalizedTime => Clip is { } clip ? clip.NormalizedTime : 0;

    /// <summary>A trigger waits for the next frame, or the change to a new state still goes on.</summary>
    public bool IsInTransition => _asked is not null || Get<ClipPlayer>() is { IsGliding: true };

    private ClipState? Clip => Get<ClipPlayer>() is { } player ? player.Current : null;

    public bool HasTrigger(string trigger) => Get<ClipPlayer>() is { } player && player.Find(Lookup(Triggers, trigger) ?? trigger) is not null;

    /// <summary>Leads to the trigger's state in the next frame in which the machine is switched on.</summary>
    public void SetTrigger(string trigger)
    {
        if (HasTrigger(trigger)) _asked = Lookup(Triggers, trigger) ?? trigger;
        else Resources.Expect<string>($"trigger {trigger} of {GameObject.Name}", null);
    }

    /// <summary>Puts it into a state now, if asked for in the middle of its time.</summary>
    public void Play(string state, float normalizedTime = 0)
    {
        _asked = null;
        var player = Get<ClipPlayer>();
        if (player == null || player.Play(state, normalizedTime == 0 ? Glide : 0) is not { } clip || normalizedTime == 0) return;
        clip.Time = normalizedTime * clip.Length;
        player.Sample();
    }

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        if (_asked is null && Start.Length > 0) Play(Start);
    }

    internal override void Animate()
    {
        if (_asked is { } asked) Play(asked);
        else if (Get<ClipPlayer>() is { Current: { } state } player && !player.IsPlaying() && state.NormalizedTime >= 1 && Lookup(Follow, state.Name) is { } next) Play(next);
    }

    private static string? Lookup(string[] pairs, string name)
    {
        foreach (string pair in pairs)
            if (pair.Length > name.Length && pair[name.Length] == ':' && pair.StartsWith(name, StringComparison.Ordinal)) return pair[(name.Length + 1)..];
        return null;
    }
}
