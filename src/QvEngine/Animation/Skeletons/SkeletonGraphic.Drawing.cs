using System.Numerics;
using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Animation.Skeletons;

/// <summary>From the animations to the pose, and from the pose to triangles and to the places that others ask for.</summary>
public sealed partial class SkeletonGraphic
{
    // Figures are posed and drawn one after another, so they share what they need for it.
    private static readonly Pose Mixed = new();
    private static readonly Pose Goal = new();
    private static Vertex[] _vertices = new Vertex[256];
    private static ushort[] _triangles = new ushort[512];
    private static Matrix3x2[] _toScreen = [];

    /// <summary>The smallest rectangle round all that is seen of the figure, in the object's own space.</summary>
    public Rect Bounds
    {
        get
        {
            if (!MakePose()) return default;
            PrepareBones(Matrix3x2.Identity);
            var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            foreach (int slot in _pose.Order.AsSpan(0, _built!.Slots.Length))
            {
                if (Worn(slot) is not { Triangles.Length: > 0 } attachment) continue;
                Place(slot, attachment, Color.White, 0);
                for (int i = 0; i < attachment.Points.Length; i++)
                {
                    min = Vector2.Min(min, _vertices[i].Position);
                    max = Vector2.Max(max, _vertices[i].Position);
                }
            }

            return min.X > max.X ? default : new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        }
    }

    public bool HasBone(string bone) => FindBone(bone) >= 0;

    /// <summary>The joint's place in the object's own space. Where there is no such bone it is the figure's zero point.</summary>
    public Vector2 BonePosition(string bone) => BoneMatrix(bone).Translation;

    /// <summary>The smallest rectangle round the box in a slot, in the object's own space. False: there is none.</summary>
    public bool TryGetBox(string slot, out Rect box)
    {
        box = default;
        int number = FindSlot(slot);
        if (number < 0 || !MakePose() || Worn(number) is not { } attachment) return false;
        PrepareBones(Matrix3x2.Identity);
        Place(number, attachment, Color.White, 0);
        Vector2 min = _vertices[0].Position, max = min;
        for (int i = 1; i < attachment.Points.Length; i++)
        {
            min = Vector2.Min(min, _vertices[i].Position);
            max = Vector2.Max(max, _vertices[i].Position);
        }

        box = new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        return true;
    }

    /// <summary>From a bone's own space to the object's.</summary>
    internal Matrix3x2 BoneMatrix(string bone)
    {
        int number = FindBone(bone);
        if (number < 0 || !MakePose()) return Matrix3x2.Identity;
        return _bones.All[number] * Mirror;
    }

    /// <inheritdoc />
    protected internal override void Draw(DrawList list)
    {
        if (!MakePose() || _built!.Page is not { } page) return;
        PrepareBones(Transform.WorldMatrix);
        var effect = Effect;
        if (!_dark.IsNeutral)
        {
            effect = _darkEffect ??= new TintEffect();
            _darkEffect.Dark = _dark.Value;
        }

        var color = Color;
        bool isLight = false;
        int points = 0, corners = 0;
        foreach (int slot in _pose.Order.AsSpan(0, _built.Slots.Length))
        {
            if (Worn(slot) is not { Triangles: { Length: > 0 } triangles } attachment) continue;
            var own = _pose.Color(slot) * color;
            if (own.A <= 0) continue;
            if (_built.Slots[slot].IsLight != isLight)
            {
                Flush();
                isLight = !isLight;
            }

            Place(slot, attachment, own, points);
            if (_triangles.Length < corners + triangles.Length) Array.Resize(ref _triangles, (corners + triangles.Length) * 2);
            for (int i = 0; i < triangles.Length; i++) _triangles[corners + i] = (ushort)(triangles[i] + points);
            points += attachment.Points.Length;
            corners += triangles.Length;
        }

        Flush();

        void Flush()
        {
            list.Mesh(page, _vertices.AsSpan(0, points), _triangles.AsSpan(0, corners), isLight ? Blend.Additive : Blend.Normal, effect);
            (points, corners) = (0, 0);
        }
    }

    private Matrix3x2 Mirror => IsFlipped ? new Matrix3x2(-1, 0, 0, 1, 0, 0) : Matrix3x2.Identity;

    private int FindBone(string bone)
    {
        var bones = _built is null ? [] : _built.Bones;
        for (int i = 0; i < bones.Length; i++)
            if (bones[i].Name == bone) return i;
        return -1;
    }

    private Attachment? Worn(int slot) => _pose.Looks[slot] is >= 0 and var look ? _wardrobe[look] : null;

    /// <summary>False: there is no figure.</summary>
    private bool MakePose()
    {
        if (_built is null) return false;
        if (_isPosed) return true;
        _pose.Rest(_built);
        foreach (var entry in _tracks)
            if (entry is not null) Lay(entry);
        for (int i = 0; i < _ownLooks.Length; i++)
            if (_ownLooks[i] != Free) _pose.Looks[i] = _ownLooks[i];
        _bones.Read(_built, _pose);
        return _isPosed = true;
    }

    private void Lay(TrackEntry entry)
    {
        if (entry.From is null)
        {
            LayOver(_pose, entry);
            return;
        }

        Mixed.CopyFrom(_pose);
        Mix(entry);
        _pose.CopyFrom(Mixed);
    }

    /// <summary>Goes from the oldest animation to the newest, from each as far as its change has come.</summary>
    private void Mix(TrackEntry entry)
    {
        if (entry.From is { } older) Mix(older);
        Goal.CopyFrom(_pose);
        LayOver(Goal, entry);
        Mixed.Approach(Goal, entry.Mix);
    }

    private void LayOver(Pose pose, TrackEntry entry)
    {
        if (entry.Blend == TrackBlend.Setup) pose.Rest(_built!);
        if (entry.Animation is { } animation) pose.Apply(animation, entry.RoundTime, entry.Blend == TrackBlend.Add);
    }

    /// <summary>Attachments are written down as the figure stands at rest: this finds the way from there to now, for each bone.</summary>
    private void PrepareBones(in Matrix3x2 world)
    {
        var toScreen = Mirror * world;
        if (_toScreen.Length < _bones.All.Length) _toScreen = new Matrix3x2[_bones.All.Length * 2];
        for (int i = 0; i < _bones.All.Length; i++) _toScreen[i] = _built!.FromRest[i] * _bones.All[i] * toScreen;
    }

    /// <summary>Writes the points of an attachment into the shared list, from <paramref name="first"/> on.</summary>
    private void Place(int slot, Attachment attachment, Color color, int first)
    {
        var points = attachment.Points;
        if (_vertices.Length < first + points.Length) Array.Resize(ref _vertices, (first + points.Length) * 2);
        var vertices = _vertices.AsSpan(first, points.Length);
        int deform = _pose.Looks[slot] >= 0 ? _built!.DeformStarts[_pose.Looks[slot]] : -1;
        ref readonly var bone = ref _toScreen[_built!.Slots[slot].Bone];
        int weight = 0;
        for (int i = 0; i < points.Length; i++)
        {
            var point = points[i];
            if (deform >= 0 && deform + (2 * i) + 1 < _pose.Deforms.Length) point += new Vector2(_pose.Deforms[deform + (2 * i)], _pose.Deforms[deform + (2 * i) + 1]);
            var place = Vector2.Zero;
            if (attachment.Weights.Length == 0) place = Vector2.Transform(point, bone);
            else
                for (; weight < attachment.WeightEnds[i]; weight++)
                    place += Vector2.Transform(point, _toScreen[attachment.Weights[weight].Bone]) * attachment.Weights[weight].Weight;
            vertices[i] = new Vertex(place, i < attachment.Texels.Length ? attachment.Texels[i] : default, color);
        }
    }
}
