using System.Globalization;
using System.Numerics;
using System.Text;
using ContentBuilder.Figures.Puppets;
using QvEngine.Animation.Skeletons;

namespace ContentBuilder.Figures.Moves;

/// <summary>
/// Lets hair, cloth, ears and tails follow a movement, as weights on springs, and writes down how they turned. A movement that goes on for
/// ever is played until its swings repeat.
/// </summary>
internal sealed class Swinging
{
    private const int StepsASecond = 120;
    private const int StepsAKey = 6;
    private const int Rounds = 3;
    private const float Tolerance = .35f;
    private const float Widest = 75;

    private readonly SkeletonData _data;
    private readonly SkeletonAnimation _animation;
    private readonly List<(Sway Sway, int Bone)> _swaying = [];
    private readonly Pose _pose = new();
    private readonly BoneMatrices _bones = new();
    private readonly Matrix3x2[] _now;
    private readonly float _grow;

    private Swinging(Puppet puppet, SkeletonData data, SkeletonAnimation animation)
    {
        (_data, _animation, _grow) = (data, animation, puppet.Grow);
        _now = new Matrix3x2[data.Bones.Length];
        for (int i = 0; i < data.Bones.Length; i++)
            if (puppet.Find(data.Bones[i].Name)?.Sway is { } sway) _swaying.Add((sway, i));
    }

    /// <summary>Adds lines for all parts of a figure that swing.</summary>
    public static void Write(StringBuilder text, Puppet puppet, SkeletonData data, string animation, bool loops) =>
        new Swinging(puppet, data, data.Find(animation)!).Write(text, loops);

    private void Write(StringBuilder text, bool loops)
    {
        int steps = Math.Max(1, (int)MathF.Round(_animation.Length * StepsASecond));
        var turns = new float[_swaying.Count, steps + 1];
        var angles = new float[_swaying.Count];
        var speeds = new float[_swaying.Count];
        var places = new Vector2[_swaying.Count, 2];
        int first = loops ? -Rounds * steps : 0;
        for (int step = first; step <= steps; step++)
        {
            Place(loops ? (step + (Rounds * steps)) % steps : step);
            for (int i = 0; i < _swaying.Count; i++)
            {
                float turn = Swing(i, step == first, angles, speeds, places);
                if (step >= 0) turns[i, step] = turn;
            }
        }

        for (int i = 0; i < _swaying.Count; i++) WriteKeys(text, i, turns, steps);
    }

    private void Place(int step)
    {
        _pose.Rest(_data);
        _pose.Apply(_animation, (float)step / StepsASecond, false);
        _bones.Read(_data, _pose);
        _bones.All.CopyTo(_now);
    }

    private float Swing(int i, bool isFirst, float[] angles, float[] speeds, Vector2[,] places)
    {
        const float Tick = 1f / StepsASecond;
        var (sway, bone) = _swaying[i];
        int parent = _data.Bones[bone].Parent;
        var carrier = parent < 0 ? Matrix3x2.Identity : _now[parent];
        var held = _data.LocalRest[bone] * carrier;
        var place = held.Translation;

        // It strives to its angle at rest, turned with the body as far as it does not hang.
        float body = MathF.Atan2(carrier.M12, carrier.M11) - (parent < 0 ? 0 : _data.Bones[parent].Angle * MathF.PI / 180);
        float rest = _data.Bones[bone].Angle * MathF.PI / 180;
        float aim = rest + (body * (1 - sway.Hang));
        if (isFirst) (angles[i], speeds[i], places[i, 0], places[i, 1]) = (aim, 0, place, place);
        var pull = (place - (2 * places[i, 0]) + places[i, 1]) / (Tick * Tick);
        (places[i, 1], places[i, 0]) = (places[i, 0], place);

        // The weight hangs below the joint, as it was painted.
        var down = Vector2.Transform(-Vector2.UnitY, Matrix3x2.CreateRotation(angles[i]));
        var side = new Vector2(-down.Y, down.X);
        float pace = 2 * MathF.PI * sway.Speed;
        float push = (pace * pace * (aim - angles[i])) - (2 * sway.Damping * pace * speeds[i]) - (Vector2.Dot(pull, side) / (sway.Length * _grow));
        speeds[i] += push * Tick;
        angles[i] += speeds[i] * Tick;
        float widest = Widest * MathF.PI / 180;
        if (MathF.Abs(angles[i] - aim) > widest) (angles[i], speeds[i]) = (aim + (MathF.Sign(angles[i] - aim) * widest), 0);

        float turn = angles[i] - (rest + body);
        _now[bone] = Matrix3x2.CreateRotation(turn) * held;
        return turn * 180 / MathF.PI;
    }

    private void WriteKeys(StringBuilder text, int i, float[,] turns, int steps)
    {
        text.Append(CultureInfo.InvariantCulture, $"rotate {_data.Bones[_swaying[i].Bone].Name}");
        int from = 0;
        Key(0);
        for (int step = StepsAKey; step < steps; step += StepsAKey)
        {
            // A key is left out when the way past it is straight.
            if (IsStraight(from, Math.Min(step + StepsAKey, steps))) continue;
            Key(step);
            from = step;
        }

        Key(steps);
        text.Append('\n');

        void Key(int step) => text.Append(CultureInfo.InvariantCulture, $"  {(float)step / StepsASecond:0.###} {turns[i, step]:0.#}");

        bool IsStraight(int first, int end)
        {
            for (int step = first + 1; step < end; step++)
            {
                float even = turns[i, first] + ((turns[i, end] - turns[i, first]) * (step - first) / (end - first));
                if (MathF.Abs(even - turns[i, step]) > Tolerance) return false;
            }

            return true;
        }
    }
}
