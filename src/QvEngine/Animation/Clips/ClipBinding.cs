using QvEngine.Layouts;

namespace QvEngine.Animation.Clips;

/// <summary>The tracks of a clip, tied to the objects that they change.</summary>
internal sealed class ClipBinding
{
    private readonly List<(object Target, ClipProperty Property, KeyTrack Keys)> _numbers = [];
    private readonly List<(object Target, LayoutMember? Member, float[] Times, object?[] Values)> _steps = [];

    public ClipBinding(GameObject root, Clip clip)
    {
        foreach (var track in clip.Tracks)
        {
            var on = track.Path.Length == 0 ? root : root.Find(track.Path);
            if (on == null || !Tie(on, track)) Log.Warning($"Clip {clip.Name} wants to change '{track.Property}' of '{track.Path}' below {root}, which has none.");
        }
    }

    /// <param name="time">Of the clip.</param>
    public void Show(float time)
    {
        Span<float> values = stackalloc float[4];
        foreach (var (target, property, keys) in _numbers)
        {
            keys.Read(time, values);
            property.Write(target, values);
        }

        foreach (var (target, member, times, steps) in _steps)
        {
            int at = times.Length - 1;
            while (at > 0 && times[at] > time) at--;
            if (target is GameObject whole) whole.SetActive((bool)steps[at]!);
            else if (!Equals(member!.Get(target), steps[at])) member.Set(target, steps[at]);
        }
    }

    private bool Tie(GameObject on, ClipTrack track)
    {
        if (track.Numbers is { } keys)
        {
            if (ClipProperty.Find(on, track.Property, keys.Width) is not var (target, property)) return false;
            _numbers.Add((target, property, keys));
            return true;
        }

        if (track.Property == "active")
        {
            _steps.Add((on, null, track.Times, Array.ConvertAll(track.Values, static text => (object?)bool.Parse(text))));
            return true;
        }

        if (ClipProperty.FindMember(on, track.Property) is not var (owner, member)) return false;
        _steps.Add((owner, member, track.Times, Array.ConvertAll(track.Values, text => LayoutValues.Read(member.Type, text))));
        return true;
    }
}
