using QvEngine;
using QvEngine.Animation.Clips;

namespace Game.Battle.Effects;

/// <summary>
/// The order of events in a skill's effect: which of the parts below it are seen when. It is only read; <see cref="FxTimeline"/> plays it.
/// </summary>
public sealed class FxFunction : Component
{
    private FxMoment[]? _moments;

    public SetMode SetMode { get; set; }

    /// <summary>What the effect's own clip calls, the first first.</summary>
    public IReadOnlyList<FxMoment> Moments => _moments ??= ReadMoments();

    /// <summary>The part that an event means. Its object is called like the event.</summary>
    public FxData? Find(string happening)
    {
        foreach (var child in GameObject.Children)
            if (child.Name == happening && child.Get<FxData>() is { } data) return data;
        return null;
    }

    private FxMoment[] ReadMoments()
    {
        if (SetMode == SetMode.Manual) return ReadTimes();
        if (Get<ClipPlayer>() is not { } player || player.Find() is not { } play) return [];
        var moments = new List<FxMoment>();
        foreach (var happening in play.Clip.Events)
            if (happening.Argument is string name && Find(name) is { } data) moments.Add(new FxMoment(happening.Time, data));
        return [.. moments];
    }

    private FxMoment[] ReadTimes()
    {
        var moments = new List<FxMoment>();
        foreach (var child in GameObject.Children)
            if (child.Get<FxData>() is { } data) moments.AddRange(data.Times.Select(time => new FxMoment(time, data)));
        return [.. moments.OrderBy(static moment => moment.Time)];
    }
}
