using QvValues;

namespace QvEngine.Animation.Skeletons;

/// <summary>The lines below "animation".</summary>
internal sealed partial class SkeletonReader
{
    private readonly Dictionary<string, SkeletonAnimation> _animations = [];
    private readonly List<BoneTrack> _boneTracks = [];
    private readonly List<ColorTrack> _colorTracks = [];
    private readonly List<LookTrack> _lookTracks = [];
    private readonly List<OrderKey> _orderKeys = [];
    private readonly List<SkeletonEvent> _events = [];
    private readonly Dictionary<int, List<(float Time, KeyCurve Curve, float[] Values)>> _deforms = [];
    private readonly List<float> _times = [];
    private readonly List<float> _values = [];
    private readonly List<KeyCurve> _curves = [];
    private string? _animation;
    private float _length;

    private void ReadAnimated(ReadOnlySpan<char> kind, ref Words words)
    {
        if (kind is "animation")
        {
            EndAnimation();
            (_animation, _length) = (words.Next().ToString(), words.Number());
            return;
        }

        if (_animation is null) throw new FormatException($"'{kind}' is no line of a skeleton, or must stand below an animation.");
        switch (kind)
        {
            case "move": _boneTracks.Add(new BoneTrack(Bone(words.Next()), BoneChange.Move, ReadKeys(ref words, 2))); break;
            case "rotate": _boneTracks.Add(new BoneTrack(Bone(words.Next()), BoneChange.Rotate, ReadKeys(ref words, 1))); break;
            case "scale": _boneTracks.Add(new BoneTrack(Bone(words.Next()), BoneChange.Scale, ReadKeys(ref words, 2))); break;
            case "shear": _boneTracks.Add(new BoneTrack(Bone(words.Next()), BoneChange.Shear, ReadKeys(ref words, 2))); break;
            case "color": _colorTracks.Add(new ColorTrack(Slot(words.Next()), ReadKeys(ref words, 4))); break;
            case "show": ReadLooks(ref words); break;
            case "order": ReadOrder(ref words); break;
            case "deform": ReadDeform(ref words); break;
            case "event": ReadEvent(ref words); break;
            default: throw new FormatException($"'{kind}' is nothing that an animation changes.");
        }
    }

    private void EndAnimation()
    {
        if (_animation is null) return;
        _animations[_animation] = new SkeletonAnimation(_animation, _length)
        {
            Bones = [.. _boneTracks],
            Colors = [.. _colorTracks],
            Looks = [.. _lookTracks],
            Orders = [.. _orderKeys],
            Deforms = [.. _deforms.Select(static deform => new DeformTrack(deform.Key, Join(deform.Value)))],
            Events = [.. _events.OrderBy(static happening => happening.Time)],
        };
        _boneTracks.Clear();
        _colorTracks.Clear();
        _lookTracks.Clear();
        _orderKeys.Clear();
        _events.Clear();
        _deforms.Clear();
        _animation = null;
    }

    /// <summary>Reads times with their values. Four values are a colour.</summary>
    private KeyTrack ReadKeys(ref Words words, int width)
    {
        _times.Clear();
        _values.Clear();
        _curves.Clear();
        var usual = ReadCurve(ref words, KeyCurve.Linear);
        do
        {
            _times.Add(ReadTime(ref words, _times.Count == 0 ? 0 : _times[^1]));
            if (width == 4) AddColor(words.Next());
            else for (int i = 0; i < width; i++) _values.Add(words.Number());
            _curves.Add(ReadCurve(ref words, usual));
        }
        while (!words.IsAtEnd);
        return new KeyTrack(width, [.. _times], [.. _values], [.. _curves]);
    }

    private static float ReadTime(ref Words words, float earliest) =>
        words.Number() is var time && time >= earliest ? time : throw new FormatException("keys must stand in the order of their times, from 0 on.");

    private static KeyCurve ReadCurve(ref Words words, KeyCurve usual)
    {
        var ahead = words;
        if (words.IsAtEnd || !KeyCurve.TryParse(ahead.Next(), out var curve)) return usual;
        words = ahead;
        return curve;
    }

    private void AddColor(ReadOnlySpan<char> text)
    {
        var color = Color.Parse(text);
        _values.AddRange([color.R, color.G, color.B, color.A]);
    }

    private void ReadLooks(ref Words words)
    {
        int slot = Slot(words.Next());
        var times = new List<float>();
        var looks = new List<int>();
        while (!words.IsAtEnd)
        {
            times.Add(ReadTime(ref words, times.Count == 0 ? 0 : times[^1]));
            var look = words.Next();
            looks.Add(look is "-" ? -1 : NumberOf(new Look(slot, look.ToString())));
        }

        _lookTracks.Add(new LookTrack(slot, [.. times], [.. looks]));
    }

    private void ReadOrder(ref Words words)
    {
        float time = ReadTime(ref words, _orderKeys.Count == 0 ? 0 : _orderKeys[^1].Time);
        var moves = new List<(int, int)>();
        while (!words.IsAtEnd)
        {
            int slot = Slot(words.Next());
            moves.Add((slot, Slot(words.Next())));
        }

        _orderKeys.Add(new OrderKey(time, [.. moves]));
    }

    private void ReadDeform(ref Words words)
    {
        int look = ReadLook(ref words);
        if (!_deforms.TryGetValue(look, out var keys)) _deforms[look] = keys = [];
        float time = ReadTime(ref words, keys.Count == 0 ? 0 : keys[^1].Time);
        var curve = ReadCurve(ref words, KeyCurve.Linear);
        var values = new List<float>();
        while (!words.IsAtEnd) values.Add(words.Number());
        keys.Add((time, curve, [.. values]));
    }

    /// <summary>Makes all keys as long as the longest one: what a key leaves out does not move.</summary>
    private static KeyTrack Join(List<(float Time, KeyCurve Curve, float[] Values)> keys)
    {
        int width = keys.Max(static key => key.Values.Length);
        float[] values = new float[width * keys.Count];
        for (int i = 0; i < keys.Count; i++) keys[i].Values.CopyTo(values, i * width);
        return new KeyTrack(width, [.. keys.Select(static key => key.Time)], values, [.. keys.Select(static key => key.Curve)]);
    }

    private void ReadEvent(ref Words words)
    {
        float time = words.Number();
        string happening = words.Next().ToString();
        int whole = words.IsNumber ? words.Whole() : 0;
        _events.Add(new SkeletonEvent(time, happening, whole, words.NumberOr(0), words.Rest.ToString()));
    }
}
