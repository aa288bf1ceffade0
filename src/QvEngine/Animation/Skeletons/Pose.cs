namespace QvEngine.Animation.Skeletons;

/// <summary>
/// How a figure stands at a moment: for each bone how far it is from rest, for each slot its colour and what it shows. Apart from
/// what slots show it is all plain numbers, so two poses mix by going a part of the way.
/// </summary>
internal sealed class Pose
{
    /// <summary>Numbers for a bone: move x and y, turn, growth x and y, shear x and y. At rest all are 0.</summary>
    public const int BoneWidth = 7;

    private const int Turn = 2;
    private const int ColorWidth = 4;

    private SkeletonData? _data;
    private float[] _numbers = [];
    private int _colors;
    private int _deforms;
    private int _count;

    /// <summary>What each slot shows, as a number of <see cref="SkeletonData.Looks"/>.</summary>
    public int[] Looks { get; private set; } = [];

    /// <summary>The slots in drawing order.</summary>
    public int[] Order { get; private set; } = [];

    public ReadOnlySpan<float> Bones => _numbers.AsSpan(0, _colors);

    public ReadOnlySpan<float> Deforms => _numbers.AsSpan(_deforms, _count - _deforms);

    public QvValues.Color Color(int slot)
    {
        var parts = _numbers.AsSpan(_colors + (slot * ColorWidth), ColorWidth);
        return new QvValues.Color(parts[0], parts[1], parts[2], parts[3]);
    }

    /// <summary>Takes the shape of a figure at rest.</summary>
    public void Rest(SkeletonData data)
    {
        if (!ReferenceEquals(_data, data)) Fit(data);
        Array.Clear(_numbers, 0, _count);
        var slots = data.Slots;
        for (int i = 0; i < slots.Length; i++)
        {
            var color = slots[i].Color;
            var parts = _numbers.AsSpan(_colors + (i * ColorWidth), ColorWidth);
            (parts[0], parts[1], parts[2], parts[3]) = (color.R, color.G, color.B, color.A);
            Looks[i] = slots[i].Look;
        }

        data.Order.CopyTo(Order, 0);
    }

    public void CopyFrom(Pose other)
    {
        if (!ReferenceEquals(_data, other._data)) Fit(other._data!);
        Array.Copy(other._numbers, _numbers, _count);
        Array.Copy(other.Looks, Looks, _data!.Slots.Length);
        Array.Copy(other.Order, Order, _data.Slots.Length);
    }

    /// <summary>Goes a part of the way to another pose, with turns the short way round. What slots show changes at once.</summary>
    public void Approach(Pose other, float way)
    {
        var from = _numbers.AsSpan(0, _count);
        var to = other._numbers.AsSpan(0, _count);
        for (int i = Turn; i < _colors; i += BoneWidth)
            if (MathF.Abs(to[i] - from[i]) > 180) from[i] += 360 * MathF.Round((to[i] - from[i]) / 360);
        for (int i = 0; i < from.Length; i++) from[i] += (to[i] - from[i]) * way;
        Array.Copy(other.Looks, Looks, _data!.Slots.Length);
        Array.Copy(other.Order, Order, _data.Slots.Length);
    }

    /// <summary>Lays an animation over the pose.</summary>
    public void Apply(SkeletonAnimation animation, float time, bool adds)
    {
        foreach (ref readonly var track in animation.Bones.AsSpan())
        {
            // Growth is kept as the difference from 1.
            int at = track.Bone * BoneWidth;
            var (first, rest) = track.Change switch { BoneChange.Move => (0, 0), BoneChange.Rotate => (Turn, 0), BoneChange.Scale => (3, 1), _ => (5, 0) };
            Lay(track.Keys, time, at + first, rest, adds);
        }

        foreach (ref readonly var track in animation.Colors.AsSpan()) Lay(track.Keys, time, _colors + (track.Slot * ColorWidth), 0, false);
        foreach (ref readonly var track in animation.Deforms.AsSpan()) Lay(track.Keys, time, _deforms + _data!.DeformStarts[track.Look], 0, adds);
        foreach (ref readonly var track in animation.Looks.AsSpan())
            for (int i = track.Times.Length - 1; i >= 0; i--)
                if (track.Times[i] <= time)
                {
                    Looks[track.Slot] = track.Looks[i];
                    break;
                }

        for (int i = animation.Orders.Length - 1; i >= 0; i--)
            if (animation.Orders[i].Time <= time)
            {
                Reorder(animation.Orders[i].Moves);
                break;
            }
    }

    private void Lay(KeyTrack keys, float time, int at, float rest, bool adds)
    {
        int key = keys.Find(time, out float way) * keys.Width;
        var values = keys.Values;
        for (int i = 0; i < keys.Width; i++)
        {
            float value = values[key + i];
            if (way != 0) value += (values[key + keys.Width + i] - value) * way;
            value -= rest;
            if (adds) _numbers[at + i] += value;
            else _numbers[at + i] = value;
        }
    }

    private void Reorder((int Slot, int Over)[] moves)
    {
        _data!.Order.CopyTo(Order, 0);
        foreach (var (slot, over) in moves)
        {
            int from = Array.IndexOf(Order, slot), to = Array.IndexOf(Order, over);
            if (from > to) to++;
            int step = Math.Sign(to - from);
            for (int i = from; i != to; i += step) Order[i] = Order[i + step];
            Order[to] = slot;
        }
    }

    private void Fit(SkeletonData data)
    {
        _data = data;
        _colors = data.Bones.Length * BoneWidth;
        _deforms = _colors + (data.Slots.Length * ColorWidth);
        _count = _deforms + data.DeformLength;
        if (_numbers.Length < _count) _numbers = new float[_count];
        if (Looks.Length < data.Slots.Length) (Looks, Order) = (new int[data.Slots.Length], new int[data.Slots.Length]);
    }
}
